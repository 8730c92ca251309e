import { isSteerable } from '@/lib/config';

export interface RecordedCall {
  service: string;
  operation: string;
  inputs: unknown[];
}

const KEPT = 1000;
const calls: RecordedCall[] = [];

const recordCall = (call: RecordedCall): void => {
  calls.push(call);
  if (calls.length > KEPT) calls.shift();
};

/** The calls to the local replacements of outside services, oldest first. `service` selects one of them. */
export const recordedCalls = (service?: string): RecordedCall[] =>
  calls.filter(call => !service || call.service === service);

// Readable from the developer tools and from tests that drive a browser.
if (isSteerable) Object.assign(globalThis, { recordedCalls });

/**
 * Wraps the local replacement of an outside service and records all calls. Builds for users record nothing,
 * because the calls contain personal data.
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

/**
 * A queue of events from outside, for one listener at a time. Events without a listener wait for the next
 * one, as the push that started the app does.
 */
export function eventQueue<Event>() {
  const waiting: Event[] = [];
  let listener: ((event: Event) => void) | undefined;
  return {
    hasListener: () => Boolean(listener),
    send(event: Event) {
      if (listener) listener(event);
      else waiting.push(event);
    },
    /** Returns a function that unsubscribes. */
    listen(next: (event: Event) => void) {
      listener = next;
      waiting.splice(0).forEach(next);
      return () => {
        if (listener === next) listener = undefined;
      };
    },
  };
}

const localServices: Record<string, object> = {};

if (isSteerable) Object.assign(globalThis, { localServices });

/** Lets the console and tests control a local service, as `localServices.pushMessaging.open({ … })`. */
export const controls = <Controls extends object>(service: string, actions: Controls): Controls => {
  localServices[service] = actions;
  return actions;
};
