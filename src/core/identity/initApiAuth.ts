import { setHeaderGenerator } from '@/core/requests';
import { getSetting } from '@/core/settings';

import { userToken } from './userToken';

/** From now on requests prove who sends them. */
export async function initApiAuth() {
  void setHeaderGenerator(userToken, getSetting('previewConversationsOffset'));
}
