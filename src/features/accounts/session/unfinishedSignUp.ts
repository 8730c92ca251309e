import { getItem, ItemKeys, removeItem, setItem } from '@/core/settings';
import { identityService } from '@/services/identity';

const KEY = ItemKeys.unfinishedSignUp;

/**
 * When the reply to a sign-up is lost, the service knows the user already: only this note tells that they
 * are new.
 */
export const beginSignUp = (userId: string) => setItem(KEY, userId);

export const endSignUp = () => removeItem(KEY);

export function isSignUpUnfinished() {
  const userId = getItem<string>(KEY);
  return userId !== null && userId === identityService.getCurrent()?.uid;
}

/** The address typed so far: kept over a restart, and when the data of the user before is removed. */
export const TYPED_EMAIL = 'typed_email';

/** After a sign-in, the next user of the device mustn't read it. */
export const forgetTypedEmail = () => removeItem(TYPED_EMAIL);
