import {
  Column,
  Container,
  Illustrations,
  Image,
  Label,
  List,
  QueryView,
  Separator,
  StatusBar,
  Toolbar,
} from '@/components';
import { useAppDimensions } from '@/core/theme';
import { ItemRow, UnbookmarkToast, type Entry } from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';
import type { BookmarkEntry } from '@contract/bookmarks';

import { FoldingRow } from './FoldingRow';
import { useFavourites } from './useFavourites';

const EmptyState = () => (
  <Column inline="f:1 @center ph:50">
    <Image
      source={Illustrations.noFavoriteConversations()}
      placeholder={false}
      inline="w:150 h:150"
    />
    <Label bodyBold center tr="saved-conversations.empty_state_title" inline="mt:20 mb:10" />
    <Label caption1 center tr="saved-conversations.empty_state_subtitle" />
  </Column>
);

const keyOf = ({ identity }: BookmarkEntry) =>
  `_bookmark_item_${identity.itemType}_${identity.itemId}`;

/** What the user has kept, to be found again or taken out. */
export function BookmarksScreen() {
  const { goBack } = useScreenNavigation();
  const { collectionItemHeight } = useAppDimensions();
  const { favourites, error, isLoading, refresh, listProps, toast, remove, undo } = useFavourites();
  return (
    <Container fill>
      <StatusBar dark />
      <Toolbar tr="saved-conversations.title" back={goBack} />
      <QueryView
        data={favourites}
        {...{ error, isLoading, refresh }}
        source="bookmarks"
        empty={<EmptyState />}
      >
        {entries => (
          <List
            {...listProps}
            footer
            data={entries}
            keyExtractor={keyOf}
            initialNumToRender={20}
            itemHeight={collectionItemHeight + 1}
            ItemSeparatorComponent={Separator}
            renderItem={({ item: entry }) => (
              <FoldingRow onFolded={() => remove(entry)}>
                {fold => (
                  <ItemRow
                    hidesNews
                    entry={{ kind: entry.identity.itemType, item: entry.item } as Entry}
                    source="bookmarks"
                    onUnbookmark={fold}
                  />
                )}
              </FoldingRow>
            )}
          />
        )}
      </QueryView>
      <UnbookmarkToast ref={toast} onPress={undo} withBottomMargin={20} noSafeMargin />
    </Container>
  );
}
