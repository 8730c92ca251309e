/** Sign-in with other providers. Failures reject with the provider's own code. */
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

/** Where Apple's reply comes back to the app on Android. It holds a token: don't log or pass it on. */
export const APPLE_RETURN_URL = 'twained://apple-sign-in';
