import { isAppleSignInCancelled } from '../providers/apple';
import { isGoogleSignInCancelled } from '../providers/google';

/** The user closed the dialog of Google or Apple, and needs no word about it. */
export const isCancelled = (code: string | undefined) =>
  isGoogleSignInCancelled(code) || isAppleSignInCancelled(code);
