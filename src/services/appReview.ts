import { isSteerable } from '@/lib/config';

import { recording } from './recording';

/** The store's dialog for rating the app, which is shown inside the app. */
export interface AppReview {
  isAvailable(): boolean;
  /** Whether the store accepted the request. It doesn't report whether the user has rated the app. */
  request(): Promise<boolean>;
}

/** Browsers have no store; while developing, the request is only recorded. */
export const appReview: AppReview = recording('appReview', {
  isAvailable: () => isSteerable,
  request: async () => true,
});
