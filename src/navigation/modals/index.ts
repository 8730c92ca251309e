export type { ModalOptionProps } from './ModalContext';
export { ModalPortal, ModalProvider } from './ModalProvider';
export { useModalManager } from './useModalManager';
