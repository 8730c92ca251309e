export { apple } from './apple';
export type { AppleProof, AppleSignIn } from './appleProof';
export { google } from './google';
export type { GoogleSignIn } from './googleSignIn';
