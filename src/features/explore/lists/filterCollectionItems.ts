import { logNonFatal } from '@/core/logging';
import type { CollectionItem } from '@contract/content';

/** Leaves out entries without their item, which no row could draw, and reports them. */
export const filterCollectionItems = (
  entries: (CollectionItem | null | undefined)[] | undefined,
  where: string,
): CollectionItem[] =>
  (entries ?? []).filter((entry): entry is CollectionItem => {
    if (entry && !entry.item) logNonFatal(`Collection item in ${where} is empty ${entry.type}`);
    return Boolean(entry?.item);
  });
