import type { CollectionRecord, CollectionReply } from '../../../contract/explore';
import { QUESTION_PACK_COLLECTION_ID } from '../../../src/lib/config/contentIds';
import { areasIn, topicOf } from '../../content/areas';
import { collectionIn } from '../../content/collections';
import type { Call } from '../../http/Call';
import { Refusal } from '../../http/checks';
import { route } from '../../http/route';
import { collectionItem, itemsOfKind } from './collectionItems';

/** How many items of a collection its preview and Today show. */
export const PREVIEW_SIZE = 5;

export function collectionOf(call: Call, id: string, size?: number): CollectionRecord {
  const collection = collectionIn(call.language, id);
  if (!collection) throw new Refusal(404, 'There is no such collection');
  const { entries, ...texts } = collection;
  const items =
    id === QUESTION_PACK_COLLECTION_ID
      ? itemsOfKind(call, 'packs')
      : entries.flatMap(entry => collectionItem(call, entry) ?? []);
  return { id, ...texts, total: items.length, items: items.slice(0, size) };
}

export const collectionRoutes = [
  route('GET', '/collections/{id}', (call): CollectionReply => ({
    collection: collectionOf(call, call.parameters.id),
  })),

  route('GET', '/collections/{id}/preview', (call): CollectionReply => ({
    collection: collectionOf(call, call.parameters.id, PREVIEW_SIZE),
  })),

  route('GET', '/topics/', ({ language }) => ({ topics: areasIn(language).map(topicOf) })),

  route('GET', '/topics/{id}', ({ language, parameters }) => {
    const area = areasIn(language).find(({ id }) => id === parameters.id);
    if (!area) throw new Refusal(404, 'There is no such topic');
    return { topic: topicOf(area) };
  }),
];
