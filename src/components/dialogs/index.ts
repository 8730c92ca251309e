export type { DialogButton } from './dialogProps';
export { showDialog } from './showDialog';
