import { CryptoDigestAlgorithm, digestStringAsync, getRandomBytes } from 'expo-crypto';

const BYTES = 32;

/** A random text that can't be guessed. */
export const randomText = () =>
  Array.from(getRandomBytes(BYTES), byte => byte.toString(16).padStart(2, '0')).join('');

/** Apple gets only the hash, so that a stolen token is of no use. */
export const hashOf = (nonce: string) => digestStringAsync(CryptoDigestAlgorithm.SHA256, nonce);
