import { isAvailableAsync, requestReview } from 'expo-store-review';

import type { AppReview } from './appReview';

export const appReview: AppReview = {
  // Whether this installation can show the dialog is only known when it is requested.
  isAvailable: () => true,
  async request() {
    if (!(await isAvailableAsync())) return false;
    await requestReview();
    return true;
  },
};
