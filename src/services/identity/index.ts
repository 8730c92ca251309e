import { forgetIdentity } from './forgetIdentity';
import type { IdentityService } from './identityService';
import { rememberedIdentity, rememberedToken } from './remembered';
import { withinLimit } from './withinLimit';

export type { ForeignCredential, Identity, IdentityService, SignedIn } from './identityService';

/** The library is large: it loads when something is asked that only it can answer. */
const load = async () => (await import('./firebaseClient')).firebaseClient;

const TOKEN_MS = 10_000;
const SIGN_OUT_MS = 5_000;

export const identityService: IdentityService = {
  getCurrent: rememberedIdentity,
  create: async (email, password) => (await load()).create(email, password),
  signIn: async (email, password) => (await load()).signIn(email, password),
  signInWith: async credential => (await load()).signInWith(credential),
  link: async (email, password) => (await load()).link(email, password),
  sendPasswordReset: async email => (await load()).sendPasswordReset(email),
  setPassword: async password => (await load()).setPassword(password),
  setDisplayName: async name => (await load()).setDisplayName(name),

  async getToken(forceRefresh) {
    const remembered = forceRefresh ? undefined : rememberedToken();
    return (
      remembered ??
      withinLimit(
        load().then(client => client.getToken(forceRefresh)),
        TOKEN_MS,
      )
    );
  },

  /** Whatever fails here, nobody is signed in any more at the next start. */
  async signOut() {
    try {
      await withinLimit(
        load().then(client => client.signOut()),
        SIGN_OUT_MS,
      );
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
