export type { ModalOptionProps } from './modalOptionProps';
export { ModalPortal, ModalProvider } from './ModalProvider';
export { useModalManager } from './useModalManager';
