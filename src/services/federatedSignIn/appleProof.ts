import { CryptoDigestAlgorithm, digestStringAsync, getRandomBytes } from 'expo-crypto';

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

const BYTES = 32;

/** A random text that can't be guessed. */
export const randomText = () =>
  Array.from(getRandomBytes(BYTES), byte => byte.toString(16).padStart(2, '0')).join('');

/** Apple gets only the hash, so that a stolen token is of no use. */
export const hashOf = (nonce: string) => digestStringAsync(CryptoDigestAlgorithm.SHA256, nonce);
