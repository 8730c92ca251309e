import type { ReactNode } from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Container, QueryView, StatusBar, Toolbar } from '@/components';
import { useAppDimensions } from '@/core/theme';
import { EmptyState, ItemList, ItemRow, UnbookmarkToast, type Entry } from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';
import type { BookmarkEntry } from '@contract/bookmarks';

import { useFavourites } from './useFavourites';

const keyOf = ({ identity }: BookmarkEntry) =>
  `_bookmark_item_${identity.itemType}_${identity.itemId}`;

/** The user's bookmarks. They can be opened and removed. */
export function BookmarksScreen() {
  const { goBack } = useScreenNavigation();
  const { favourites, error, loading, refresh, listProps, toast, remove, undo } = useFavourites();
  return (
    <Container fill>
      <StatusBar dark />
      <Toolbar tr="saved-conversations.title" back={goBack} />
      <QueryView
        data={favourites}
        {...{ error, loading, refresh }}
        source="bookmarks"
        empty={
          <EmptyState
            picture="noFavoriteConversations"
            title="saved-conversations.empty_state_title"
            body="saved-conversations.empty_state_subtitle"
            inline="f:1 @center ph:50"
          />
        }
      >
        {entries => (
          <ItemList
            {...listProps}
            footer
            data={entries}
            keyExtractor={keyOf}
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
      <UnbookmarkToast ref={toast} onPress={() => void undo()} withBottomMargin={20} noSafeMargin />
    </Container>
  );
}

const FOLDING = { duration: 300 };

interface Props {
  /** Called once the row has folded away. If the row is still there afterwards, it opens again. */
  onFolded: () => Promise<unknown>;
  children: (fold: () => void) => ReactNode;
}

/** A row that collapses with an animation before it is removed. */
function FoldingRow({ onFolded, children }: Props) {
  const { collectionItemHeight } = useAppDimensions();
  const height = useSharedValue<number>(collectionItemHeight);
  const opacity = useSharedValue(1);
  const look = useAnimatedStyle(() => ({ height: height.get(), opacity: opacity.get() }));

  const leave = async () => {
    await onFolded();
    height.set(collectionItemHeight);
    opacity.set(1);
  };
  const fold = () => {
    opacity.set(withSequence(withTiming(1), withTiming(0, FOLDING)));
    height.set(
      withSequence(
        withTiming(height.get()),
        withTiming(0, FOLDING, isFinished => {
          if (isFinished) scheduleOnRN(leave);
        }),
      ),
    );
  };
  return <Animated.View style={[{ overflow: 'hidden' }, look]}>{children(fold)}</Animated.View>;
}
