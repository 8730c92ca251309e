export { ModalScope } from './ModalScope';
export { Portal } from './Portal';
export { PortalHost } from './PortalHost';
