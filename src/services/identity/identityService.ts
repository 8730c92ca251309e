/** Who is signed in at the authentication service. */
export interface Identity {
  uid: string;
  email: string | null;
  isAnonymous: boolean;
  /** How the user can sign in, the first way first: "password", "google.com", "apple.com"; none when anonymous. */
  providerIds: string[];
}

export interface SignedIn {
  identity: Identity;
  isNewUser: boolean;
}

/** The proof of identity from another provider. */
export type ForeignCredential =
  { provider: 'google'; idToken: string } | { provider: 'apple'; idToken: string; nonce: string };

/**
 * Keeps the accounts. What fails rejects with an error whose `code` begins with "auth/". Users stay signed
 * in until `signOut`, over restarts too, unless the service ends the session.
 */
export interface IdentityService {
  /** Known at once, even before the service was started. */
  getCurrent(): Identity | null;
  create(email: string, password: string): Promise<SignedIn>;
  signIn(email: string, password: string): Promise<SignedIn>;
  /** Creates the account when there is none. */
  signInWith(credential: ForeignCredential): Promise<SignedIn>;
  /** Gives the current identity an address and a password; undefined without a user. */
  link(email: string, password: string): Promise<SignedIn | undefined>;
  sendPasswordReset(email: string): Promise<void>;
  setPassword(password: string): Promise<void>;
  setDisplayName(name: string): Promise<void>;
  /** The current identity's token, a new one when asked; empty when there is none. */
  getToken(forceRefresh: boolean): Promise<string>;
  signOut(): Promise<void>;
  /** Reports who is signed in, now and after every change; returns what ends the reports. */
  onChange(callback: (identity: Identity | null) => void): () => void;
}
