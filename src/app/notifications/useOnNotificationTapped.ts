import { useCallback } from 'react';

import { OneSignalNotification } from '@/core/notifications';
import { useSettings } from '@/core/settings';
import { useDeeplinkHandler } from '@/navigation/links';
import { useScreenNavigation, type ScreenNavigation } from '@/navigation/routes';

import { tappedDataOf, type PushNotificationData, type PushRecord } from './pushRecord';

const SOURCE = 'push';

interface Others {
  openLink: (link: string) => Promise<unknown>;
  /** The push needs a newer version of the app. */
  askForUpdate: () => Promise<unknown>;
}

/** Opens the screen of a push; the first field that is set decides. */
async function openPush(
  push: PushNotificationData,
  to: ScreenNavigation,
  { openLink, askForUpdate }: Others,
) {
  const { deeplink, id, type, quizId, tipId, packId, questionIndex, gameId } = push;
  if (deeplink) {
    await openLink(deeplink);
  } else if (id || type === OneSignalNotification.DailyQuestion) {
    if (id) to.goToQuestion(id, SOURCE);
  } else if (quizId || type === OneSignalNotification.Quiz) {
    to.goToQuizIntro(quizId, SOURCE);
  } else if (tipId || type === OneSignalNotification.Tip) {
    if (tipId) to.goToExercise(tipId, SOURCE);
  } else if (packId) {
    if (typeof questionIndex === 'number') {
      to.goToPackQuestion(packId, { index: questionIndex }, SOURCE);
    } else to.goToQuestionPack(packId, SOURCE);
  } else if (gameId || type === OneSignalNotification.CoupleGame) {
    if (gameId) to.goToCoupleGame(gameId, SOURCE);
  } else if (type) {
    await askForUpdate();
  }
}

export function useOnNotificationTapped() {
  const navigation = useScreenNavigation();
  const openLink = useDeeplinkHandler();
  const { saveSettings } = useSettings();
  return useCallback(
    (push: PushRecord) =>
      openPush(tappedDataOf(push), navigation, {
        openLink,
        askForUpdate: () => saveSettings({ showUnsupportedModal: true }),
      }),
    [navigation, openLink, saveSettings],
  );
}
