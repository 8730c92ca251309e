import { recordCall } from './recordedCalls';

/** A stand-in for an outside service: does what `service` does and keeps every call for reading. */
export const recording = <Service extends object>(name: string, service: Service): Service =>
  new Proxy(service, {
    get(target, operation, receiver) {
      const member: unknown = Reflect.get(target, operation, receiver);
      if (typeof member !== 'function' || typeof operation !== 'string') return member;
      return (...inputs: unknown[]) => {
        recordCall({ service: name, operation, inputs });
        return member.apply(target, inputs);
      };
    },
  });
