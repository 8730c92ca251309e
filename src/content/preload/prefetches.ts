import type { PrefetchDescriptor } from '@/core/cache';

import { CHALLENGE_PREFETCH } from '../challenges';
import { TODAY_PREFETCH } from '../today';

/** What the first screens show. */
export const prefetches: readonly PrefetchDescriptor[] = [TODAY_PREFETCH, CHALLENGE_PREFETCH];
