export { showDialog } from './showDialog';
