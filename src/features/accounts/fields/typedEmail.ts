import { removeItem } from '@/core/settings';

/** Stays over a restart, and while the data of the user before is forgotten. */
export const TYPED_EMAIL = 'typed_email';

/** After a sign-in, the next user of the device mustn't read it. */
export const forgetTypedEmail = () => removeItem(TYPED_EMAIL);
