import { recordCall } from './recordedCalls';

/** A stand-in for an outside service: does what `service` does and keeps every call for reading. */
export const recording = <Service extends object>(name: string, service: Service): Service => {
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
