import { memo } from 'react';

import { List, Separator, type ListProps } from '@/components';
import { itemsAreEqual, propsAreEqual } from '@/content/rules';
import { useAppDimensions } from '@/core/theme';
import { useScreenNavigation } from '@/navigation/routes';

import { ContentRow } from './ContentRow';
import { itemStatus, type Entry } from './itemStatus';
import { Thumbnail } from './Thumbnail';
import { useItemTexts } from './useItemTexts';

interface ItemRowProps {
  entry: Entry;
  /** The list's name, which is passed to the screen that opens. */
  source: string;
  onUnbookmark: () => void;
  /** Doesn't highlight what the user hasn't seen yet. */
  hidesNews?: boolean;
}

/** An item of any kind in a list. Rerenders only if something visible has changed. */
export const ItemRow = memo(
  function ItemRow({ entry, source, onUnbookmark, hidesNews }: ItemRowProps) {
    const { unread, ...status } = itemStatus(entry);
    const texts = useItemTexts(entry);
    const open = useOpenItem(source);
    return (
      <ContentRow
        {...status}
        unread={unread && !hidesNews}
        {...texts}
        thumbnail={<Thumbnail entry={entry} />}
        bookmarked={entry.item.bookmarked}
        onUnbookmark={onUnbookmark}
        onPress={() => open(entry)}
      />
    );
  },
  propsAreEqual({ entry: itemsAreEqual }),
);

/** Opens the screen of an item; a quiz that the user has answered opens with its results. */
function useOpenItem(source: string) {
  const screens = useScreenNavigation();
  return (entry: Entry) => {
    const { kind, item } = entry;
    const { id } = item;
    switch (kind) {
      case 'question':
        return screens.goToQuestion(id, source);
      case 'quiz':
        return itemStatus(entry).completedByUser
          ? screens.goToQuizResults(id)
          : screens.goToQuizIntro(id, source);
      case 'question_pack':
        return screens.goToQuestionPack(id, source);
      case 'pack_question':
        return item.packId && screens.goToPackQuestion(item.packId, { id }, source);
      case 'game':
        return screens.goToCoupleGame(id, source);
      case 'tip':
        return screens.goToExercise(id, source);
    }
  };
}

/** A list of `ItemRow`s. They all have the same height, so the list doesn't have to measure them. */
export function ItemList<Item>(list: ListProps<Item>) {
  const { collectionItemHeight } = useAppDimensions();
  return (
    <List
      initialNumToRender={20}
      // Larger batches would make scrolling stutter on slow phones.
      maxToRenderPerBatch={5}
      ItemSeparatorComponent={Separator}
      itemHeight={collectionItemHeight + 1}
      {...list}
    />
  );
}
