import { isRefused, type ApiResult } from '@/core/requests';

import { sources, type FetchedKind, type Items } from './items';

/**
 * For changes of an item that aren't sent again after a failure. If the reply is lost, this fetches the item, and
 * `hasArrived` tells whether the service has the change. Then the result is a success, with `item` instead of `data`.
 */
export async function verified<Reply, Kind extends FetchedKind>(
  request: Promise<ApiResult<Reply>>,
  kind: Kind,
  id: string,
  hasArrived: (item: Items[Kind]) => boolean,
): Promise<ApiResult<Reply> & { item?: Items[Kind] }> {
  const result = await request;
  if (result.error === undefined || isRefused(result)) return result;
  const item = await sources[kind].fetch(id).catch(() => undefined);
  return item && hasArrived(item) ? { item } : result;
}
