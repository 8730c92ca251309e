import { recording } from '../recording';
import type { Monitoring } from './monitoring';

export const localMonitoring: Monitoring = recording('monitoring', {
  async start() {},
  setUser() {},
  setAttributes() {},
  log() {},
  trackViews() {},
});
