import { isSteerable } from '@/lib/config';

import { recording } from '../recording';
import type { AppReviewService } from './appReviewService';

/** Browsers have no store; while developing, the request is only recorded. */
export const appReview: AppReviewService = recording('appReview', {
  isAvailable: () => isSteerable,
  request: async () => true,
});
