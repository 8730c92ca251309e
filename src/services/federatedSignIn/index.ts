export { apple } from './apple';
export type { AppleProof, AppleSignIn, GoogleSignIn } from './federatedSignIn';
export { google } from './google';
