import { isSteerable } from '@/lib/config';

export interface RecordedCall {
  service: string;
  operation: string;
  inputs: unknown[];
}

const KEPT = 1000;
const calls: RecordedCall[] = [];

export const recordCall = (call: RecordedCall): void => {
  calls.push(call);
  if (calls.length > KEPT) calls.shift();
};

/** What the stand-ins for outside services were asked, oldest first: all of it, or of one service. */
export const recordedCalls = (service?: string): RecordedCall[] =>
  calls.filter(call => !service || call.service === service);

// Readable from the developer tools and from tests that drive a browser.
if (isSteerable) Object.assign(globalThis, { recordedCalls });
