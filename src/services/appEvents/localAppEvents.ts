import { recording } from '../recording';
import type { AppEvents } from './appEvents';

export const localAppEvents: AppEvents = recording('appEvents', {
  start() {},
  async enableAdvertiserTracking() {},
  setUserId() {},
  clearUserId() {},
  setUserData() {},
  getAnonymousId: async () => 'local-anonymous-id',
});
