import type { FaultOrder } from '../server/faults/faults';
import { readAddresses } from './addresses';

/** What `server/fault.ts` orders by hand: faults, ended sessions, another time. */
export const control = (method: string, path: string, body: object) =>
  fetch(`${readAddresses().control}${path}`, {
    method,
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });

/** Lets the next request that fits fail. */
export const breakNext = (fault: FaultOrder) => control('POST', '/faults', fault);
