export { recordedCalls, type RecordedCall } from './recordedCalls';
export { recording } from './recording';
