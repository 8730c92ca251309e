import {
  browserPopupRedirectResolver,
  GoogleAuthProvider,
  inMemoryPersistence,
  signInWithPopup,
} from 'firebase/auth';

import { openAuth } from './openAuth';

/**
 * A connection of its own, since the library connects to Google while it opens one. That can take long, and nobody who
 * signs in with an e-mail address should wait for it.
 */
const auth = openAuth(
  { persistence: inMemoryPersistence, popupRedirectResolver: browserPopupRedirectResolver },
  'google',
);

/** Otherwise Google would choose the account of the last time without asking. */
const provider = new GoogleAuthProvider().setCustomParameters({ prompt: 'select_account' });

export const openGooglePopup = () => signInWithPopup(auth, provider);
