export { LeftShape } from './LeftShape';
export { logoHalves } from './logoHalves';
export { RightShape } from './RightShape';
export { SvgBgHalf2 } from './SvgBgHalf2';
export { SvgBgHalf5 } from './SvgBgHalf5';
export { SvgBgHalf6 } from './SvgBgHalf6';
