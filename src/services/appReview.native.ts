import { isAvailableAsync, requestReview } from 'expo-store-review';

import type { AppReview } from './appReview';

/** False without Google's store and in TestFlight. */
let isAvailable = false;
isAvailableAsync().then(
  answer => {
    isAvailable = answer;
  },
  () => undefined,
);

export const appReview: AppReview = {
  isAvailable: () => isAvailable,
  async request() {
    await requestReview();
    return true;
  },
};
