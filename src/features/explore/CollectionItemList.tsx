import { useCallback, useMemo } from 'react';

import type { ListProps } from '@/components';
import { useUnbookmark } from '@/content/bookmarks';
import { kindInLists } from '@/content/items';
import { logNonFatal } from '@/core/logging';
import { ContentRow, ItemList, ItemRow, type Entry } from '@/features/shared';
import type { CollectionItem } from '@contract/content';

interface Props extends Omit<ListProps<CollectionItem>, 'data' | 'renderItem'> {
  data?: CollectionItem[];
  /** Names the list for the screens that its rows open. */
  source: string;
  /** Names the list in error reports. */
  where?: string;
}

export function CollectionItemList({ data, source, where = source, ...list }: Props) {
  const items = useMemo(() => filterCollectionItems(data, where), [data, where]);
  const unbookmark = useUnbookmark();
  // Memoised, since a new function would rerender all rows whenever a page is loaded.
  const renderItem = useCallback(
    ({ item }: { item: CollectionItem }) => (
      <CollectionItemView {...item} {...{ source, unbookmark }} />
    ),
    [source, unbookmark],
  );
  return (
    <ItemList
      {...list}
      data={items}
      renderItem={renderItem}
      keyExtractor={({ item }, index) => `_${where}_item_${item.id}_${index}`}
    />
  );
}

type ItemViewProps = CollectionItem & {
  /** Names the list for the screen that opens. */
  source: string;
  unbookmark: ReturnType<typeof useUnbookmark>;
};

function CollectionItemView({ type, item, source, unbookmark }: ItemViewProps) {
  const kind = kindInLists[type];
  // The service may know kinds that this version of the app doesn't.
  if (!kind) return <ContentRow title="" subtitle={type} />;
  return (
    <ItemRow
      entry={{ kind, item } as Entry}
      source={source}
      onUnbookmark={() => void unbookmark(item.id, kind, 'explore')}
    />
  );
}

/** Leaves out entries without their item, which no row could draw, and reports them. */
export const filterCollectionItems = (
  entries: (CollectionItem | null | undefined)[] | undefined,
  where: string,
): CollectionItem[] =>
  (entries ?? []).filter((entry): entry is CollectionItem => {
    if (entry && !entry.item) logNonFatal(`Collection item in ${where} is empty ${entry.type}`);
    return Boolean(entry?.item);
  });
