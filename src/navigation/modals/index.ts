export { type ModalOptionProps, useModalManager } from './useModalManager';
export { ModalPortal, ModalProvider } from './ModalProvider';
