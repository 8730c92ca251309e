import { createServer } from 'node:http';
import { json } from 'node:stream/consumers';
import { z } from 'zod';

import type { Accounts } from '../accounts/accountsClient';
import type { ServiceState } from '../state/ServiceState';
import type { InjectedFaults } from './faults';

export interface Controls {
  faults: InjectedFaults;
  accounts: Accounts;
  state: ServiceState;
  /** Replaces the stored records. */
  fill: (state: Partial<ServiceState>) => void;
  reset: () => void;
}

const Clock = z.object({ days: z.number(), user: z.string().optional() });

type Action = (controls: Controls, body: never) => unknown;

const ACTIONS: Record<string, Action> = {
  'POST /faults': ({ faults }, fault) => faults.inject(fault),
  'DELETE /faults': ({ faults }) => faults.clear(),
  'PUT /clock': ({ faults }, body) => {
    const { days, user } = Clock.parse(body);
    faults.moveClock(days, user);
  },
  'PUT /account': ({ accounts }, { user, disabled }: { user: string; disabled: boolean }) =>
    accounts.disable(user, disabled),
  'GET /state': ({ state }) => state,
  'PUT /state': ({ fill }, state) => fill(state),
  'DELETE /state': ({ reset }) => reset(),
};

/**
 * A second port, for tests and developers only. Web pages can't use it: it answers no preflight,
 * and a page can't send JSON without one.
 */
export const controlServer = (controls: Controls) =>
  createServer(async (request, response) => {
    const reply = (status: number, answer: unknown) => {
      response.writeHead(status, { 'content-type': 'application/json' });
      response.end(JSON.stringify(answer ?? {}));
    };
    const action = ACTIONS[`${request.method} ${request.url}`];
    const isJson = request.headers['content-type'] === 'application/json';
    if (!action || !isJson) {
      reply(404, { message: `One of these, as JSON: ${Object.keys(ACTIONS).join(', ')}` });
      return;
    }
    try {
      const body =
        request.method === 'GET' || request.method === 'DELETE' ? {} : await json(request);
      reply(200, await action(controls, body as never));
    } catch (failure) {
      const isZod = failure instanceof z.ZodError;
      reply(400, { message: isZod ? z.prettifyError(failure) : String(failure) });
    }
  });
