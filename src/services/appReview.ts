import { isSteerable } from '@/lib/config';

import { recording } from './recording';

/** The dialog of the platform's store in which users rate the app without leaving it. */
export interface AppReview {
  isAvailable(): boolean;
  /** Whether the store has taken the request; it doesn't report whether the user has rated. */
  request(): Promise<boolean>;
}

/** Browsers have no store; while developing, the request is only recorded. */
export const appReview: AppReview = recording('appReview', {
  isAvailable: () => isSteerable,
  request: async () => true,
});
