import { getItem, ItemKeys, removeItem, setItem } from '@/core/settings';
import { identityService } from '@/services/identity';

const KEY = ItemKeys.unfinishedSignUp;

/**
 * Remembers that a sign-up has begun. If its reply is lost, the service already knows the user, and
 * only this shows that they are new.
 */
export const beginSignUp = (userId: string) => setItem(KEY, userId);

export const endSignUp = () => removeItem(KEY);

export function isSignUpUnfinished() {
  const userId = getItem<string>(KEY);
  return userId !== null && userId === identityService.getCurrent()?.uid;
}
