import { isAvailableAsync, requestReview } from 'expo-store-review';

import type { AppReview } from './appReview';

export const appReview: AppReview = {
  // Whether this installation may ask is known only when it does.
  isAvailable: () => true,
  async request() {
    if (!(await isAvailableAsync())) return false;
    await requestReview();
    return true;
  },
};
