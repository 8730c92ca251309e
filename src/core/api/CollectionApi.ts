import { get, path } from '@/core/requests';
import type { CollectionAnswer } from '@contract/explore';

export const CollectionApi = {
  collection: (id: string) => get<CollectionAnswer>(path('/collections/{id}', { id })),

  /** May hold fewer items than the collection's total. */
  preview: (id: string) => get<CollectionAnswer>(path('/collections/{id}/preview', { id })),
};
