export { LeftShape, RightShape } from './LogoHalf';
export { logoHalves } from './logoHalves';
export { SvgBgHalf2, SvgBgHalf5, SvgBgHalf6 } from './BackgroundShapes';
