import { z } from 'zod';

import type { Identity } from '../accounts/accountsClient';

const ANYTHING = '*';

/** Describes a request that is to fail. */
const Fault = z
  .strictObject({
    /** The path of a request, the pattern of a route ("/profile/code/{code}"), or "*". */
    path: z.string().regex(/^(\/.*|\*)$/, 'expected "*" or a path that begins with "/"'),
    method: z.string().toUpperCase().optional(),
    /** Only requests of this user id or e-mail address. */
    user: z.string().optional(),
    times: z.number().int().positive().default(1),
    /** Waits this long first. */
    delayMs: z.number().nonnegative().optional(),
    /** Answers with this status and does nothing; 401 is what an expired token gets. */
    status: z.number().int().min(400).max(599).optional(),
    /** Cuts the connection before anything is done. */
    cut: z.boolean().optional(),
    /** Does the work, then cuts the connection instead of answering. */
    loseReply: z.boolean().optional(),
  })
  .refine(
    ({ delayMs, status, cut, loseReply }) => delayMs || status || cut || loseReply,
    'Say what is to go wrong: a status, a delay, a cut or a lost reply',
  );
type Fault = z.output<typeof Fault>;
export type FaultInput = z.input<typeof Fault>;

interface Occasion {
  method: string;
  /** The path of the request and the pattern of its route. */
  paths: (string | undefined)[];
  identity?: Identity;
}

const isMeant = (user: string | undefined, identity: Identity | undefined) =>
  user === undefined || user === identity?.userId || user === identity?.email;

const fits = ({ path, method, user }: Fault, occasion: Occasion) =>
  (path === ANYTHING || occasion.paths.includes(path)) &&
  (method ?? occasion.method) === occasion.method &&
  isMeant(user, occasion.identity);

/** The faults that a test or a developer has injected, and how far the service's clock is ahead. */
export function injectedFaults() {
  let faults: Fault[] = [];
  let shifts: { user?: string; ms: number }[] = [];

  return {
    inject: (fault: FaultInput) => {
      faults.push(Fault.parse(fault));
    },

    /** Returns the oldest fault that matches, and counts it as used. */
    take: (occasion: Occasion): Fault | undefined => {
      const fault = faults.find(one => fits(one, occasion));
      if (fault && --fault.times === 0) faults = faults.filter(one => one !== fault);
      return fault;
    },

    /** Moves the clock for one user, or for all. */
    moveClock: (days: number, user?: string) => {
      shifts = [...shifts.filter(shift => shift.user !== user), { user, ms: days * 86_400_000 }];
    },

    nowFor: (identity: Identity | undefined): number => {
      const own = shifts.find(({ user }) => user !== undefined && isMeant(user, identity));
      const shift = own ?? shifts.find(({ user }) => user === undefined);
      return Date.now() + (shift?.ms ?? 0);
    },

    clear: () => {
      faults = [];
      shifts = [];
    },
  };
}

export type InjectedFaults = ReturnType<typeof injectedFaults>;
