export { controls } from './controls';
export { inlet } from './inlet';
export { recordedCalls, type RecordedCall } from './recordedCalls';
export { recording } from './recording';
