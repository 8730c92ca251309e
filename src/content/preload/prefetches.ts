import type { PrefetchDescriptor } from '@/core/cache';

import { CHALLENGE_PREFETCH } from '../challenges';
import { EXPLORE_PREFETCH } from '../explore';
import { D0QUIZ_PREFETCH } from '../quizzes';
import { SUMMARY_PREFETCH } from '../summary';
import { TODAY_PREFETCH } from '../today';

/** What the first screens show. */
export const prefetches: readonly PrefetchDescriptor[] = [
  TODAY_PREFETCH,
  D0QUIZ_PREFETCH,
  CHALLENGE_PREFETCH,
  EXPLORE_PREFETCH,
  SUMMARY_PREFETCH,
];
