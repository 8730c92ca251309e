export { controls, inlet, recordedCalls, recording, type RecordedCall } from './recording';
