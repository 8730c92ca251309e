import { useScreenNavigation } from '@/navigation/routes';

import { itemStatus, type Entry } from './itemStatus';

/** Opens the screen of an item; a quiz that the user has answered opens with its results. */
export function useOpenItem(source: string) {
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
