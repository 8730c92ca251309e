import type { FederatedCredential } from '../identity';

/** Sign-in with Google. Failures reject with the provider's own error code. */
export interface GoogleSignIn {
  /** False in builds without the settings for it. */
  isSupported(): boolean;
  /** Loads what `signIn` needs. Browsers allow a pop-up only right after the user's press. */
  prepare?(): void;
  signIn(): Promise<FederatedCredential>;
  signOut(): Promise<void>;
  isCancelled(code: unknown): boolean;
}
