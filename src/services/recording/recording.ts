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

/**
 * A stand-in for an outside service: does what `service` does and keeps every call for reading. In a build
 * for users nothing is kept: the calls tell who they are and what they do.
 */
export const recording = <Service extends object>(name: string, service: Service): Service => {
  if (!isSteerable) return service;
  const record = ([operation, member]: [string, unknown]) => {
    if (typeof member !== 'function') return [operation, member];
    const recorded = (...inputs: unknown[]): unknown => {
      recordCall({ service: name, operation, inputs });
      return member.apply(service, inputs);
    };
    return [operation, recorded];
  };
  return Object.fromEntries(Object.entries(service).map(record)) as Service;
};
