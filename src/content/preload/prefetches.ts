import type { PrefetchDescriptor } from '@/core/cache';

import { TODAY_PREFETCH } from '../today';

/** What the first screens show. */
export const prefetches: readonly PrefetchDescriptor[] = [TODAY_PREFETCH];
