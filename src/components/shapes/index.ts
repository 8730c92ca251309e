export { LeftShape } from './LogoHalf';
export { logoHalves } from './logoHalves';
export { RightShape } from './LogoHalf';
export { SvgBgHalf2 } from './BackgroundShapes';
export { SvgBgHalf5 } from './BackgroundShapes';
export { SvgBgHalf6 } from './BackgroundShapes';
