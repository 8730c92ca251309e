import type { ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';

import type { ServiceState } from '../state/ServiceState';
import type { Store } from '../storage/openStore';
import { sendJson } from './serve';

export const PUSHES_PATH = '/pushes/';

const LONGEST_MS = 25_000;
const PAUSE_MS = 200;

/**
 * Stands in for the service that brings pushes: a device holds a request open until there is one. Its token
 * alone identifies it, and can't be guessed.
 */
export async function answerPushes(
  { state, change }: Store<ServiceState>,
  response: ServerResponse,
  token: string,
) {
  const end = Date.now() + LONGEST_MS;
  while (!state.devices[token]?.pushes.length && Date.now() < end && !response.destroyed)
    await wait(PAUSE_MS, undefined, { ref: false });
  // An app that was closed meanwhile gets them when it is open again.
  if (response.destroyed) return;
  const pushes = change(() => state.devices[token]?.pushes.splice(0) ?? []);
  sendJson(response, 200, pushes);
}
