/** Other providers that vouch for who somebody is. What fails rejects, with the provider's own code. */
export interface GoogleSignIn {
  /** The ID token. */
  signIn(): Promise<string | null>;
  signOut(): Promise<void>;
  isCancelled(code: unknown): boolean;
}

/** The nonce belongs to the token and proves that it was made for this sign-in. */
export interface AppleProof {
  idToken: string | null | undefined;
  nonce: string;
}

export interface AppleSignIn {
  isSupported(): boolean;
  signIn(): Promise<AppleProof>;
}
