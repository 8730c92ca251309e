import { getAnswers } from '@/content/rules';
import type { ScreenNavigation } from '@/navigation/routes';
import type { CoupleGameRecord, ConversationItem, ConversationType } from '@contract/content';

const SOURCE = 'discuss';

/** Opens a conversation where it goes on: in its chat once the two have begun to talk there. */
export function openConversation(
  to: ScreenNavigation,
  item: ConversationItem,
  type: ConversationType,
  hasMessages: boolean,
) {
  const { id } = item;
  const { user, partner } = getAnswers(item, type);
  const isChat = user && partner && hasMessages;
  switch (type) {
    case 'question':
      return isChat ? to.goToQuestionChat(id, SOURCE) : to.goToQuestion(id, SOURCE);
    case 'pack_question': {
      const { packId = '' } = item as { packId?: string };
      return isChat
        ? to.goToPackQuestionChat(packId, { id }, SOURCE)
        : to.goToPackQuestion(packId, { id }, SOURCE);
    }
    case 'quiz':
      if (isChat) return to.goToQuizResultsChat(id, false, SOURCE);
      return user && !partner
        ? to.goToQuizResults(id, false, SOURCE)
        : to.goToQuizIntro(id, SOURCE);
    case 'game': {
      const isNew = (item as CoupleGameRecord).hasNonViewedAnswer;
      return isChat && !isNew ? to.goToCoupleGameChat(id, SOURCE) : to.goToCoupleGame(id, SOURCE);
    }
    case 'tip':
      return isChat ? to.goToExerciseChat(id, SOURCE) : to.goToExercise(id, SOURCE);
  }
}
