import { ACCOUNTS } from '@/lib/config';

import type { GoogleSignIn } from './googleSignIn';
import { localGoogle } from './localGoogle';

const loadPopup = () => import('../identity/googlePopup');

const CANCELLED: unknown[] = [
  'auth/popup-closed-by-user',
  'auth/cancelled-popup-request',
  'auth/user-cancelled',
];

const popupGoogle: GoogleSignIn = {
  isSupported: () => true,
  prepare: () => void loadPopup().catch(() => undefined),
  async signIn() {
    const { openGooglePopup } = await loadPopup();
    return { provider: 'google', popup: await openGooglePopup() };
  },
  // The pop-up asks for the account each time.
  async signOut() {},
  isCancelled: code => CANCELLED.includes(code),
};

export const google = ACCOUNTS.AUTH_DOMAIN ? popupGoogle : localGoogle;
