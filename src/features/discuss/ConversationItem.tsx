import { memo } from 'react';

import { useUnbookmark } from '@/content/bookmarks';
import { getAnswers, useGetIsGuidedConversation, useGetIsGuidedPack } from '@/content/rules';
import { BookmarkCardIcon, UserAvatars } from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';
import type { ConversationItem as Item, ConversationType, ExerciseRecord } from '@contract/content';

import { ConversationThumbnail } from './ConversationThumbnail';
import { DiscussRow } from './DiscussRow';
import { openConversation } from './openConversation';
import { subtitleOf, turnStatus, type ChatState } from './turnStatus';

interface Props extends ChatState {
  item: Item;
  type: ConversationType;
  /** Of the last message. ISO 8601. */
  lastMessageAt?: string;
}

const titleOf = (item: { heading?: string; title?: string; question?: string }) =>
  item.heading || item.title || item.question || '';

/** An exercise can be done without an answer to its question. */
function startedBy(item: Item, type: ConversationType) {
  const { user, partner } = (type === 'tip' && (item as ExerciseRecord).status) || {};
  return {
    user: Boolean(user?.completed && !user.answer),
    partner: Boolean(partner?.completed && !partner.answer),
  };
}

/** One conversation: what it is about, who has answered, and what was said last. */
export const ConversationItem = memo(function ConversationItem(props: Props) {
  const { item, type, lastMessage, lastMessageAt, messageCount = 0 } = props;
  const navigation = useScreenNavigation();
  const unbookmark = useUnbookmark();
  const isGuidedConversation = useGetIsGuidedConversation();
  const isGuidedPack = useGetIsGuidedPack();
  const isGuided =
    (type === 'question' && isGuidedConversation(item as object)) ||
    (type === 'pack_question' && isGuidedPack(item as object));

  const answers = getAnswers(item, type);
  const completed = { completedByUser: answers.user, completedByPartner: answers.partner };
  const started = startedBy(item, type);
  return (
    <DiscussRow
      status={turnStatus(completed, props)}
      picture={<ConversationThumbnail item={item} type={type} />}
      title={titleOf(item)}
      subtitle={subtitleOf(type, completed, lastMessage)}
      subtitleIcon={isGuided ? 'videoIcon' : undefined}
      time={lastMessageAt}
      mark={
        <BookmarkCardIcon
          bookmarked={item.bookmarked}
          onPress={() => void unbookmark(item.id, type, 'discuss')}
        />
      }
      people={
        <UserAvatars
          size={24}
          showMe={answers.user || started.user}
          showPartner={answers.partner || started.partner}
          showCompleted
          userStarted={started.user}
          partnerStarted={started.partner}
        />
      }
      onPress={() => openConversation(navigation, item, type, messageCount > 0)}
    />
  );
});
