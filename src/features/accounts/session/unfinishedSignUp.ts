import { getItem, ItemKeys, removeItem, setItem } from '@/core/settings';
import { identityService } from '@/services/identity';

const KEY = ItemKeys.unfinishedSignUp;

/** When its answer is lost, the service knows a new user already: only the phone can tell then that they are new. */
export const beginSignUp = (userId: string) => setItem(KEY, userId);

export const endSignUp = () => removeItem(KEY);

export function isSignUpUnfinished() {
  const userId = getItem<string>(KEY);
  return userId !== null && userId === identityService.getCurrent()?.uid;
}
