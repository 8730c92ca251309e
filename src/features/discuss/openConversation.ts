import { itemStatus, type Entry } from '@/features/shared';
import type { ScreenNavigation } from '@/navigation/routes';

/** What can be discussed, with its kind. */
export type Conversation = Exclude<Entry, { kind: 'question_pack' }>;

const SOURCE = 'discuss';

/** Opens a conversation where it goes on: in its chat once the two have begun to talk there. */
export function openConversation(to: ScreenNavigation, entry: Conversation, hasMessages: boolean) {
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
