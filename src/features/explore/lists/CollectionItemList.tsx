import { useMemo } from 'react';

import { List, Separator } from '@/components';
import type { ListProps } from '@/components';
import { useAppDimensions } from '@/core/theme';
import type { CollectionItem } from '@contract/content';

import { CollectionItemView } from './CollectionItemView';
import { filterCollectionItems } from './filterCollectionItems';

interface Props extends Omit<ListProps<CollectionItem>, 'data' | 'renderItem'> {
  data?: CollectionItem[];
  /** Names the list for the screens that its rows open. */
  source: string;
  /** Names it in reports. */
  where?: string;
}

/** A list of items of any kind. */
export function CollectionItemList({ data, source, where = source, ...list }: Props) {
  const { collectionItemHeight } = useAppDimensions();
  const items = useMemo(() => filterCollectionItems(data, where), [data, where]);
  return (
    <List
      initialNumToRender={20}
      {...list}
      data={items}
      renderItem={({ item }) => <CollectionItemView {...item} source={source} />}
      keyExtractor={({ item }, index) => `_${where}_item_${item.id}_${index}`}
      ItemSeparatorComponent={Separator}
      itemHeight={collectionItemHeight + 1}
    />
  );
}
