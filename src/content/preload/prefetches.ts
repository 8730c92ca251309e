import type { PrefetchDescriptor } from '@/core/cache';

/** What the first screens show. */
export const prefetches: readonly PrefetchDescriptor[] = [];
