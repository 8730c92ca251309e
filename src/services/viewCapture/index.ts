export { captureView } from './captureView';
