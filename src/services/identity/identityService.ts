import type { UserCredential } from 'firebase/auth';

/** Who is signed in at the authentication service. */
export interface Identity {
  uid: string;
  email: string | null;
  isAnonymous: boolean;
  /** The user's sign-in methods: "password", "google.com" or "apple.com". Empty for anonymous users. */
  providerIds: string[];
}

export interface SignedIn {
  identity: Identity;
  isNewUser: boolean;
}

/** The result of signing in with another provider. */
export type FederatedCredential =
  | { provider: 'google'; idToken: string }
  /** From the authentication service's own pop-up, in browsers. */
  | { provider: 'google'; popup: UserCredential }
  | { provider: 'apple'; idToken: string; nonce: string };

/**
 * The authentication service. Names such as `logFirebaseError` refer to it. Failures reject with an error whose
 * `code` begins with "auth/". Users stay signed in after a restart, until `signOut` is called or the service ends the
 * session.
 */
export interface IdentityService {
  /** Available immediately, even before the service has started. */
  getCurrent(): Identity | null;
  /** Loads the library, which is large, before it is needed. */
  preload(): Promise<unknown>;
  create(email: string, password: string): Promise<SignedIn>;
  signIn(email: string, password: string): Promise<SignedIn>;
  /** Creates the account when there is none. */
  signInWith(credential: FederatedCredential): Promise<SignedIn>;
  /** Adds an address and a password to the current user's account; undefined if no user is signed in. */
  link(email: string, password: string): Promise<SignedIn | undefined>;
  /** `language` is for the e-mail, and for the page that its link opens. */
  sendPasswordReset(email: string, language?: string): Promise<void>;
  setPassword(password: string): Promise<void>;
  setDisplayName(name: string): Promise<void>;
  /** The current user's token. `forceRefresh` gets a new one. Empty if no user is signed in. */
  getToken(forceRefresh: boolean): Promise<string>;
  signOut(): Promise<void>;
  /** Calls back immediately and after every change. Returns a function that unsubscribes. */
  onChange(callback: (identity: Identity | null) => void): () => void;
}
