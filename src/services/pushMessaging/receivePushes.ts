import { randomUUID } from 'expo-crypto';

import { API_URL, isSteerable } from '@/lib/config';

import { getPlainStore } from '../storage';
import type { PushMessage } from './pushMessaging';

const TOKEN_KEY = 'localPushToken';
const PAUSE_MS = 5_000;

/** The service on this machine also brings pushes; a real one is never asked, nor in tests. */
const address =
  isSteerable && process.env.NODE_ENV !== 'test' && API_URL?.startsWith('http:') ? API_URL : '';

function readToken() {
  const store = getPlainStore();
  const token = store.getString(TOKEN_KEY) ?? `local-push-${randomUUID()}`;
  store.set(TOKEN_KEY, token);
  return token;
}

let token: string | undefined;

/** The local service knows this app by it, also after a restart. */
export const localPushToken = () => (token ??= address ? readToken() : 'local-push-token');

/** Holds a request open until there are pushes, and then the next. */
async function receiveOn(onPush: (push: PushMessage) => void) {
  for (;;) {
    try {
      const answer = await fetch(`${address}/pushes/${localPushToken()}`);
      ((await answer.json()) as PushMessage[]).forEach(onPush);
    } catch {
      await new Promise(resolve => setTimeout(resolve, PAUSE_MS));
    }
  }
}

let isReceiving = false;

export function receivePushes(onPush: (push: PushMessage) => void) {
  if (!address || isReceiving) return;
  isReceiving = true;
  void receiveOn(onPush);
}
