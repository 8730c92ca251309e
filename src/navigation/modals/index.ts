export { type ModalOptionProps, useIsModalOpen, useModalManager } from './useModalManager';
export { ModalPortal, ModalProvider } from './ModalProvider';
