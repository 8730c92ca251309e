import { initializeApp } from 'firebase/app';
import {
  type AuthError,
  connectAuthEmulator,
  createUserWithEmailAndPassword,
  EmailAuthProvider,
  getAdditionalUserInfo,
  GoogleAuthProvider,
  initializeAuth,
  linkWithCredential,
  OAuthProvider,
  onAuthStateChanged,
  onIdTokenChanged,
  reauthenticateWithCredential,
  sendPasswordResetEmail,
  signInWithCredential,
  signInWithEmailAndPassword,
  signOut,
  updatePassword,
  updateProfile,
  type User,
  type UserCredential,
} from 'firebase/auth';

import { ACCOUNTS } from '@/lib/config';

import type { ForeignCredential, Identity, IdentityService, SignedIn } from './identityService';
import { persistence } from './persistence';
import { forgetIdentity, remember } from './remembered';

const { API_KEY, PROJECT_ID, EMULATOR_URL } = ACCOUNTS;

const app = initializeApp({ apiKey: API_KEY, projectId: PROJECT_ID });

const auth = initializeAuth(app, { persistence });
if (EMULATOR_URL) connectAuthEmulator(auth, EMULATOR_URL, { disableWarnings: true });

const toIdentity = ({ uid, email, isAnonymous, providerData }: User): Identity => ({
  uid,
  email,
  isAnonymous,
  providerIds: providerData.map(({ providerId }) => providerId),
});

async function rememberUser(user: User) {
  const identity = toIdentity(user);
  const token = await user.getIdToken();
  // The user may have signed out in the meantime.
  if (auth.currentUser?.uid === user.uid) remember({ identity, token });
  return identity;
}

onIdTokenChanged(auth, user => {
  if (user) void rememberUser(user).catch(() => undefined);
  else forgetIdentity();
});

const toSignedIn = async (answer: UserCredential): Promise<SignedIn> => ({
  identity: await rememberUser(answer.user),
  isNewUser: getAdditionalUserInfo(answer)?.isNewUser ?? false,
});

const toCredential = (foreign: ForeignCredential) =>
  foreign.provider === 'google'
    ? GoogleAuthProvider.credential(foreign.idToken)
    : new OAuthProvider('apple.com').credential({
        idToken: foreign.idToken,
        rawNonce: foreign.nonce,
      });

/** The library restores the user of the last start only after a while. */
async function getUser() {
  await auth.authStateReady();
  return auth.currentUser;
}

export const firebaseClient: Omit<IdentityService, 'getCurrent'> = {
  create: async (email, password) =>
    toSignedIn(await createUserWithEmailAndPassword(auth, email, password)),

  signIn: async (email, password) =>
    toSignedIn(await signInWithEmailAndPassword(auth, email, password)),

  signInWith: async foreign => toSignedIn(await signInWithCredential(auth, toCredential(foreign))),

  async link(email, password) {
    const user = await getUser();
    if (!user) return undefined;
    const credential = EmailAuthProvider.credential(email, password);
    try {
      return await toSignedIn(await linkWithCredential(user, credential));
    } catch (error) {
      if ((error as AuthError).code !== 'auth/provider-already-linked') throw error;
      // The answer to an earlier request was lost: the account already exists with this address and password.
      return toSignedIn(await reauthenticateWithCredential(user, credential));
    }
  },

  sendPasswordReset: email => sendPasswordResetEmail(auth, email),

  async setPassword(password) {
    const user = await getUser();
    if (user) await updatePassword(user, password);
  },

  async setDisplayName(displayName) {
    const user = await getUser();
    if (user) await updateProfile(user, { displayName });
  },

  async getToken(forceRefresh) {
    const user = await getUser();
    const token = await user?.getIdToken(forceRefresh);
    // Requests use the stored token and may follow immediately.
    if (user && forceRefresh) await rememberUser(user);
    return token ?? '';
  },

  signOut: () => signOut(auth),

  onChange: callback => onAuthStateChanged(auth, user => callback(user && toIdentity(user))),
};
