export { controls } from './controls';
export { inlet } from './inlet';
export { recordedCalls, type RecordedCall, recording } from './recording';
