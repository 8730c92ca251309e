import { CryptoDigestAlgorithm, digestStringAsync, getRandomBytes } from 'expo-crypto';

const BYTES = 32;

/** Nobody can guess it. */
export const randomText = () =>
  Array.from(getRandomBytes(BYTES), byte => byte.toString(16).padStart(2, '0')).join('');

/** Apple gets the hash only, so that whoever sees the token can't use it. */
export const hashOf = (nonce: string) => digestStringAsync(CryptoDigestAlgorithm.SHA256, nonce);
