import { memo } from 'react';

import { Column } from '@/components';
import { useUnbookmark } from '@/content/bookmarks';
import { itemsAreEqual, valuesToKeysAreEqual } from '@/content/rules';
import {
  BookmarkCardIcon,
  ItemPicture,
  itemStatus,
  PackInset,
  StatusBadge,
  UserAvatars,
  useItemTexts,
} from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';

import { DiscussRow } from './DiscussRow';
import { openConversation, type Conversation } from './openConversation';
import { subtitleOf, turnStatus, type ChatState } from './turnStatus';

interface Props extends ChatState {
  entry: Conversation;
  /** Of the last message. ISO 8601. */
  lastMessageAt?: string;
}

function Thumbnail({ entry, isGuided }: { entry: Conversation; isGuided: boolean }) {
  const { kind, item } = entry;
  const pack = kind === 'pack_question' && (isGuided ? item.packGuideImage : item.packImage);
  return (
    <Column pointerEvents="none" inline="w:68 h:68">
      <Column inline="f:1 br:4 ov:hidden">
        <ItemPicture {...entry} />
      </Column>
      {pack ? <PackInset uri={pack.preview ?? pack.url} /> : null}
      <StatusBadge badge={itemStatus(entry).badge} />
    </Column>
  );
}

/** One conversation: what it is about, who has answered, and what was said last. */
export const ConversationItem = memo(
  function ConversationItem(props: Props) {
    const { entry, lastMessage, lastMessageAt, messageCount = 0 } = props;
    const { kind, item } = entry;
    const navigation = useScreenNavigation();
    const unbookmark = useUnbookmark();
    const { title, isGuided } = useItemTexts(entry);
    const status = itemStatus(entry);
    const { completedByUser, completedByPartner, userStarted, partnerStarted } = status;
    return (
      <DiscussRow
        status={turnStatus(status, props)}
        picture={<Thumbnail entry={entry} isGuided={isGuided} />}
        title={title}
        subtitle={subtitleOf(kind, status, lastMessage)}
        subtitleIcon={isGuided ? 'videoIcon' : undefined}
        time={lastMessageAt}
        mark={
          <BookmarkCardIcon
            bookmarked={item.bookmarked}
            onPress={() => void unbookmark(item.id, kind, 'discuss')}
          />
        }
        people={
          <UserAvatars
            showCompleted
            size={24}
            showMe={completedByUser || userStarted}
            showPartner={completedByPartner || partnerStarted}
            {...{ userStarted, partnerStarted }}
          />
        }
        onPress={() => openConversation(navigation, entry, messageCount > 0)}
      />
    );
  },
  (before, after) =>
    itemsAreEqual(before.entry, after.entry) &&
    valuesToKeysAreEqual(before, after, [
      'unreadCount',
      'messageCount',
      'lastMessage',
      'lastMessageAt',
    ]),
);
