import { memo } from 'react';

import { useUnbookmark } from '@/content/bookmarks';
import { itemsAreEqual, propsAreEqual } from '@/content/rules';
import {
  BookmarkCardIcon,
  itemStatus,
  Thumbnail,
  useItemTexts,
  UserAvatars,
  type Entry,
} from '@/features/shared';
import { useScreenNavigation, type ScreenNavigation } from '@/navigation/routes';

import { DiscussRow } from './DiscussRow';
import { subtitleOf, turnStatus, type ChatState } from './turnStatus';

interface Props extends ChatState {
  entry: Conversation;
  /** Time of the last message, in ISO 8601. */
  lastMessageAt?: string;
}

/** A conversation in the list: its topic, who has answered, and the last message. */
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
        picture={<Thumbnail entry={entry} />}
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
  propsAreEqual({ entry: itemsAreEqual }),
);

/** What can be discussed, with its kind. */
export type Conversation = Exclude<Entry, { kind: 'question_pack' }>;

const SOURCE = 'discuss';

/** Opens the chat if the partners have written there, and the item otherwise. */
function openConversation(to: ScreenNavigation, entry: Conversation, hasMessages: boolean) {
  const { kind, item } = entry;
  const { id } = item;
  const { completedByUser, completedByPartner } = itemStatus(entry);
  const isChat = completedByUser && completedByPartner && hasMessages;
  switch (kind) {
    case 'question':
      return isChat ? to.goToQuestionChat(id, SOURCE) : to.goToQuestion(id, SOURCE);
    case 'pack_question': {
      const { packId = '' } = item;
      const open = isChat ? to.goToPackQuestionChat : to.goToPackQuestion;
      return open(packId, { id }, SOURCE);
    }
    case 'quiz':
      if (isChat) return to.goToQuizResultsChat(id, false, SOURCE);
      return completedByUser && !completedByPartner
        ? to.goToQuizResults(id, false, SOURCE)
        : to.goToQuizIntro(id, SOURCE);
    case 'game':
      return isChat && !item.hasNonViewedAnswer
        ? to.goToCoupleGameChat(id, SOURCE)
        : to.goToCoupleGame(id, SOURCE);
    case 'tip':
      return isChat ? to.goToExerciseChat(id, SOURCE) : to.goToExercise(id, SOURCE);
  }
}
