import type { AppleSignIn } from './appleProof';

export const apple: AppleSignIn = {
  isSupported: () => false,
  signIn: () => Promise.reject(new Error('No auth implementation for web platform')),
};
