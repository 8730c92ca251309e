import { useUnbookmark } from '@/content/bookmarks';
import { kindInLists } from '@/content/copies';
import { ContentRow, ItemRow } from '@/features/shared';
import type { Entry } from '@/features/shared';
import type { CollectionItem } from '@contract/content';

type Props = CollectionItem & {
  /** Names the list for the screen that opens. */
  source: string;
};

/** The row of an item in the library's lists. */
export function CollectionItemView({ type, item, source }: Props) {
  const unbookmark = useUnbookmark();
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
