import type { ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';

import type { ServiceState } from '../state/ServiceState';
import type { Store } from '../storage/openStore';
import { sendJson } from './serve';

export const PUSHES_PATH = '/pushes/';

const MAX_WAIT_MS = 25_000;
const PAUSE_MS = 200;

/**
 * Stands in for the push service, by long polling: a device's request stays open until there is a push. The
 * device is identified by its push token alone, which can't be guessed.
 */
export async function answerPushes(
  { state, change }: Store<ServiceState>,
  response: ServerResponse,
  token: string,
) {
  const end = Date.now() + MAX_WAIT_MS;
  while (!state.devices[token]?.pushes.length && Date.now() < end && !response.destroyed)
    await wait(PAUSE_MS, undefined, { ref: false });
  // The app was closed meanwhile. It gets the pushes when it asks again.
  if (response.destroyed) return;
  const pushes = change(() => state.devices[token]?.pushes.splice(0) ?? []);
  sendJson(response, 200, pushes);
}
