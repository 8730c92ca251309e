import { Platform } from 'react-native';

import { buildSettings } from '@/lib/config';
import { tokenClaims } from '@/lib/utils';

import { crashReporting } from '../crashReporting';
import { keepUnwritten, openEncryptedStore, type KeyValueStore } from '../storage';
import type { Identity } from './identityService';

let store: KeyValueStore | undefined;

/**
 * A separate store, because the identity must survive when the app's other stores are cleared. On a full disk
 * users can sign in, too, but only until the app ends.
 */
export const identityStore = () =>
  (store ??= keepUnwritten(
    openEncryptedStore('twained-identity-storage', buildSettings.IDENTITY_STORE_KEY),
    error => crashReporting.report(error as Error),
  ));

interface Remembered {
  identity: Identity;
  token: string;
}

const KEY = 'current';
const MS_LEFT = 60_000;

/** A copy of the library's own record. With it the app can start without loading the library. */
export const remember = (current: Remembered) => identityStore().set(KEY, JSON.stringify(current));

function getRemembered(): Partial<Remembered> {
  try {
    return JSON.parse(identityStore().getString(KEY) ?? '{}');
  } catch {
    return {};
  }
}

export const rememberedIdentity = () => getRemembered().identity ?? null;

/** Undefined if the token has expired or is about to. */
export function rememberedToken() {
  const { token } = getRemembered();
  if (!token) return undefined;
  const { exp = 0 } = tokenClaims(token);
  return exp * 1000 - Date.now() > MS_LEFT ? token : undefined;
}

/** Removes the stored identity, in browsers the library's own record too, even when the library can't be loaded. */
export function forgetIdentity() {
  identityStore().clearAll();
  if (Platform.OS !== 'web') return;
  try {
    Object.keys(window.localStorage)
      .filter(key => key.startsWith('firebase:authUser:'))
      .forEach(key => window.localStorage.removeItem(key));
  } catch {
    // In browsers that block storage, even reading this property throws. Nothing is stored there.
  }
}
