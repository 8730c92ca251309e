import { recording } from '../recording';
import type { ProductAnalytics } from './productAnalytics';

export const localProductAnalytics: ProductAnalytics = recording('productAnalytics', {
  async start() {},
  setUserId() {},
  async setUserProperties() {},
  setUserPropertyList() {},
  clearUserProperties() {},
  regenerateDeviceId() {},
  logEvent() {},
  async uploadEvents() {},
});
