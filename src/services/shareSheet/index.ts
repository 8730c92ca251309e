export { shareText } from './shareSheet';
export type { SharedText, ShareOutcome } from './sharedText';
