import { sleep } from '@/lib/utils';

import type { firebaseClient } from './firebaseClient';
import type { IdentityService } from './identityService';
import { forgetIdentity, rememberedIdentity, rememberedToken } from './remembered';

export type { FederatedCredential, Identity, IdentityService, SignedIn } from './identityService';

type Client = typeof firebaseClient;

/** The library is large, so it is loaded only when it is needed. */
const load = async () => (await import('./firebaseClient')).firebaseClient;

const REPLY_MS = 20_000;
const TOKEN_MS = 10_000;
const SIGN_OUT_MS = 5_000;

const ask = <T>(operation: (client: Client) => Promise<T>, ms = REPLY_MS) =>
  withinLimit(load().then(operation), ms);

/** After the time limit the user has been told that the sign-in failed, so a later reply has no effect. */
async function signInWithinLimit(operation: (client: Client) => ReturnType<Client['signIn']>) {
  const completeSignIn = await ask(operation);
  return completeSignIn();
}

export const identityService: IdentityService = {
  getCurrent: rememberedIdentity,
  preload: load,
  create: (email, password) => signInWithinLimit(client => client.create(email, password)),
  signIn: (email, password) => signInWithinLimit(client => client.signIn(email, password)),
  signInWith: credential => signInWithinLimit(client => client.signInWith(credential)),
  link: (email, password) => ask(client => client.link(email, password)),
  sendPasswordReset: (...inputs) => ask(client => client.sendPasswordReset(...inputs)),
  setPassword: password => ask(client => client.setPassword(password)),
  setDisplayName: name => ask(client => client.setDisplayName(name)),

  async getToken(forceRefresh) {
    const remembered = forceRefresh ? undefined : rememberedToken();
    return remembered ?? ask(client => client.getToken(forceRefresh), TOKEN_MS);
  },

  /** Even if this fails, no user is signed in at the next start. */
  async signOut() {
    try {
      await ask(client => client.signOut(), SIGN_OUT_MS);
    } finally {
      forgetIdentity();
    }
  },

  onChange(callback) {
    let stop: (() => void) | undefined;
    let isStopped = false;
    load()
      .then(client => {
        if (!isStopped) stop = client.onChange(callback);
      })
      .catch(() => undefined);
    return () => {
      isStopped = true;
      stop?.();
    };
  },
};

/** A service that doesn't reply in time counts as one that can't be reached. */
const withinLimit = <T>(reply: Promise<T>, ms: number): Promise<T> =>
  Promise.race([
    reply,
    sleep(ms).then(() => {
      const failure = new Error(`No reply within ${ms} ms`);
      throw Object.assign(failure, { code: 'auth/network-request-failed' });
    }),
  ]);
