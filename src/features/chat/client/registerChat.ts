import { beforeSignOut } from '@/features/accounts/session';

import { loadChatClient } from './loadChatClient';

/** The connection ends while its user may still speak for themselves. */
export const registerChat = () =>
  beforeSignOut(async () => (await loadChatClient()).logoutChatUser());
