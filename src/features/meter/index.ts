export { ModalBase } from './ModalBase';
