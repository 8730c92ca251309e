import { isSteerable } from '@/lib/config';

import { recordCall } from './recordedCalls';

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
