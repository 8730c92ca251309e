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

/**
 * The address by which Apple's reply returns to the app on Android. The link contains a
 * token, so never log it or pass it on.
 */
export const APPLE_RETURN_URL = 'twained://apple-sign-in';

const BYTES = 32;

/** A random text that can't be guessed. */
export const randomText = () =>
  Array.from(getRandomBytes(BYTES), byte => byte.toString(16).padStart(2, '0')).join('');

/** Apple only gets the hash, so that a stolen token is useless without the nonce. */
export const hashOf = (nonce: string) => digestStringAsync(CryptoDigestAlgorithm.SHA256, nonce);
