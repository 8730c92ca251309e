import { tokenClaims } from '@/lib/utils';

import type { Identity } from './identityService';
import { identityStore } from './identityStore';

interface Remembered {
  identity: Identity;
  token: string;
}

const KEY = 'current';
const MS_LEFT = 60_000;

/** Kept beside the library's own record, so that a start needs neither the library nor its service. */
export const remember = (current: Remembered) => identityStore().set(KEY, JSON.stringify(current));

function getRemembered(): Partial<Remembered> {
  try {
    return JSON.parse(identityStore().getString(KEY) ?? '{}');
  } catch {
    return {};
  }
}

export const rememberedIdentity = () => getRemembered().identity ?? null;

/** Nothing when it has expired or is about to. */
export function rememberedToken() {
  const { token } = getRemembered();
  if (!token) return undefined;
  const { exp = 0 } = tokenClaims(token);
  return exp * 1000 - Date.now() > MS_LEFT ? token : undefined;
}
