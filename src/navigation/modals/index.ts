export type { ModalOptionProps } from './modalOptionProps';
export { ModalPortal } from './ModalPortal';
export { ModalProvider } from './ModalProvider';
export { useModalManager } from './useModalManager';
