import {
  createUserWithEmailAndPassword,
  EmailAuthProvider,
  getAdditionalUserInfo,
  GoogleAuthProvider,
  linkWithCredential,
  OAuthProvider,
  onAuthStateChanged,
  reauthenticateWithCredential,
  sendPasswordResetEmail,
  signInWithCredential,
  signInWithEmailAndPassword,
  signOut,
  updatePassword,
  updateProfile,
  type AuthError,
  type UserCredential,
} from 'firebase/auth';

import { auth, rememberUser, toIdentity } from './firebaseAuth';
import type { ForeignCredential, IdentityService, SignedIn } from './identityService';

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

/** Whoever was signed in at the last start is known only after a while. */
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
      // The first answer was lost. With this address and password the account is theirs already.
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
    // Requests take the remembered one, and may follow at once.
    if (user && forceRefresh) await rememberUser(user);
    return token ?? '';
  },

  signOut: () => signOut(auth),

  onChange: callback => onAuthStateChanged(auth, user => callback(user && toIdentity(user))),
};
