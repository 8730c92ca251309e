import { useState } from 'react';

import { getItem, removeItem, setItem } from '@/core/settings';

/** The address typed so far. It survives a restart, and also the removal of the former user's data. */
const TYPED_EMAIL = 'typed_email';

/** The field keeps its text when the address is forgotten, since the page is still visible for a moment. */
export function useTypedEmail() {
  const [email, setEmail] = useState(() => getItem<string>(TYPED_EMAIL) ?? '');
  const change = (typed: string) => {
    setEmail(typed);
    setItem(TYPED_EMAIL, typed);
  };
  return [email, change] as const;
}

/** Call it after the sign-in, so that the next user of the device can't see the address. */
export const forgetTypedEmail = () => removeItem(TYPED_EMAIL);
