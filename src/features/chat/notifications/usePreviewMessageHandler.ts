import { useCallback } from 'react';

import { useSettings } from '@/core/settings';
import { useScreenNavigation, type ScreenNavigation } from '@/navigation/routes';
import type { RelatedNotification } from '@contract/chat';
import { NotificationType } from '@contract/content';

const SOURCE = 'chat';

type Opened = Pick<RelatedNotification, 'type' | 'actionId' | 'extras'>;

function openPack(to: ScreenNavigation, { actionId = '', extras }: Opened) {
  if (extras?.packQuestionId !== undefined)
    to.goToPackQuestion(actionId, { id: extras.packQuestionId ?? '' }, SOURCE);
  else if (extras?.questionIndex !== undefined)
    to.goToPackQuestion(actionId, { index: extras.questionIndex ?? -1 }, SOURCE);
  else to.goToQuestionPack(actionId, SOURCE);
}

/**
 * Returns a function that opens the item which a notification is about. If this version doesn't know its kind,
 * the Today tab will say so.
 */
export function usePreviewMessageHandler() {
  const to = useScreenNavigation();
  const { saveSettings } = useSettings();

  return useCallback(
    (notification: Opened) => {
      const { type, actionId = '' } = notification;
      switch (type) {
        case NotificationType.QuestionAnswered:
        case NotificationType.QuestionReacted:
          return to.goToQuestion(actionId, SOURCE);
        case NotificationType.QuizAnswered:
          return to.goToQuizIntro(actionId, SOURCE);
        case NotificationType.CoupleGameAnswered:
        case NotificationType.CoupleGameCompleted:
          return to.goToCoupleGame(actionId, SOURCE);
        case NotificationType.TipSuggested:
        case NotificationType.TipSuggestionThanked:
        case NotificationType.TipAnswered:
          return to.goToExercise(actionId, SOURCE);
        case NotificationType.Twained:
        case NotificationType.ProfileImageUpdated:
        case NotificationType.CoupleImageUpdated:
          return to.goToUsTab('profile');
        case NotificationType.PackQuestionAnswered:
        case NotificationType.PackQuestionReacted:
          return openPack(to, notification);
        default:
          return void saveSettings({ showUnsupportedModal: true });
      }
    },
    [to, saveSettings],
  );
}
