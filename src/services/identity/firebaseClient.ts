import {
  type AuthError,
  createUserWithEmailAndPassword,
  EmailAuthProvider,
  getAdditionalUserInfo,
  GoogleAuthProvider,
  inMemoryPersistence,
  linkWithCredential,
  OAuthProvider,
  onAuthStateChanged,
  onIdTokenChanged,
  reauthenticateWithCredential,
  sendPasswordResetEmail,
  signInWithCredential,
  signInWithEmailAndPassword,
  signOut,
  updateCurrentUser,
  updatePassword,
  updateProfile,
  type User,
  type UserCredential,
} from 'firebase/auth';

import type { FederatedCredential, Identity, IdentityService, SignedIn } from './identityService';
import { openAuth } from './openAuth';
import { persistence } from './persistence';
import { forgetIdentity, remember } from './remembered';

/** Has the app's user, who stays signed in after a restart. */
const auth = openAuth({ persistence });

/** Users sign in here. They become the app's user only if the service has replied in time. */
const signInAuth = openAuth({ persistence: inMemoryPersistence }, 'sign-in');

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

const toSignedIn = async (reply: UserCredential): Promise<SignedIn> => ({
  identity: await rememberUser(reply.user),
  isNewUser: getAdditionalUserInfo(reply)?.isNewUser ?? false,
});

/** Resolves to a function that makes the new user the app's user. It doesn't wait for the service any more. */
async function prepareSignIn(pending: Promise<UserCredential>) {
  const [reply] = await Promise.all([pending, auth.authStateReady()]);
  return async () => {
    await updateCurrentUser(auth, reply.user);
    return toSignedIn(reply);
  };
}

async function signInWithProvider(federated: FederatedCredential) {
  if ('popup' in federated) return federated.popup;
  const { idToken } = federated;
  const credential =
    federated.provider === 'google'
      ? GoogleAuthProvider.credential(idToken)
      : new OAuthProvider('apple.com').credential({ idToken, rawNonce: federated.nonce });
  return signInWithCredential(signInAuth, credential);
}

/** The library restores the user of the last start only after a while. */
async function getUser() {
  await auth.authStateReady();
  return auth.currentUser;
}

/** The library itself signs the user out after similar errors, but not after this one. */
async function endInvalidSession(user: User, error: unknown): Promise<never> {
  const isInvalid = (error as AuthError).code === 'auth/invalid-refresh-token';
  if (isInvalid && auth.currentUser === user) await signOut(auth);
  throw error;
}

type SignIn = 'create' | 'signIn' | 'signInWith';

type Client = Omit<IdentityService, 'getCurrent' | 'preload' | SignIn> & {
  [Name in SignIn]: (
    ...inputs: Parameters<IdentityService[Name]>
  ) => ReturnType<typeof prepareSignIn>;
};

export const firebaseClient: Client = {
  create: (email, password) =>
    prepareSignIn(createUserWithEmailAndPassword(signInAuth, email, password)),
  signIn: (email, password) =>
    prepareSignIn(signInWithEmailAndPassword(signInAuth, email, password)),
  signInWith: credential => prepareSignIn(signInWithProvider(credential)),

  async link(email, password) {
    const user = await getUser();
    if (!user) return undefined;
    const credential = EmailAuthProvider.credential(email, password);
    try {
      return await toSignedIn(await linkWithCredential(user, credential));
    } catch (error) {
      if ((error as AuthError).code !== 'auth/provider-already-linked') throw error;
      // The reply to an earlier request was lost: the account already exists with this address and password.
      return toSignedIn(await reauthenticateWithCredential(user, credential));
    }
  },

  async sendPasswordReset(email, language) {
    auth.languageCode = language ?? null;
    await sendPasswordResetEmail(auth, email);
  },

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
    const token = await user
      ?.getIdToken(forceRefresh)
      .catch(error => endInvalidSession(user, error));
    // Requests use the stored token and may follow immediately.
    if (user && forceRefresh) await rememberUser(user);
    return token ?? '';
  },

  signOut: () => signOut(auth),

  onChange: callback => onAuthStateChanged(auth, user => callback(user && toIdentity(user))),
};
