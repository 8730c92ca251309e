import { removeItem } from '@/core/settings';

/** The address typed so far. It survives a restart, and also the removal of the former user's data. */
export const TYPED_EMAIL = 'typed_email';

/** Call it after the sign-in, so that the next user of the device can't see the address. */
export const forgetTypedEmail = () => removeItem(TYPED_EMAIL);
