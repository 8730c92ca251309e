/** Other providers that vouch for who somebody is. What fails rejects, with the provider's own code. */
export type GoogleSignIn = {
  /** The ID token. */
  signIn(): Promise<string | null>;
  signOut(): Promise<void>;
  isCancelled(code: unknown): boolean;
};

/** The nonce belongs to the token and proves that it was made for this sign-in. */
export type AppleProof = { idToken: string | null | undefined; nonce: string };

export type AppleSignIn = {
  isSupported(): boolean;
  signIn(): Promise<AppleProof>;
};
