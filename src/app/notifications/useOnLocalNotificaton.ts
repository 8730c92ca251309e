import { useCallback } from 'react';

import { TODAY_PREFETCH, useGetToday } from '@/content/today';
import { useApiMutate } from '@/core/cache';
import { isBrazeForegroundNotification } from '@/core/messaging';
import { LocalNotificationType } from '@/core/notifications';
import { promiseTimeout } from '@/lib/utils';
import { useAlert } from '@/navigation/alerts';
import {
  transformChatDataIntoDeeplink,
  useDeeplinkHandler,
  useDeeplinkNavigation,
} from '@/navigation/links';
import { useScreenNavigation, type ScreenNavigation } from '@/navigation/routes';
import type { DeviceNotification } from '@/services/localNotifications';

import { chatPushOf, toChatData } from './pushRecord';
import { useDebugNotifications } from './useDebugNotifications';

const SOURCE = 'reminder';

/** Opens the first of today's activities that the user hasn't done; nothing when all are. */
function openReminder(today: ReturnType<ReturnType<typeof useGetToday>>, to: ScreenNavigation) {
  if (!today) return;
  const { partnerQuiz, dailyQuestion, coupleGame } = today;
  if (partnerQuiz && !partnerQuiz.userHappiness) to.goToQuizIntro(partnerQuiz.id, SOURCE);
  else if (dailyQuestion && !dailyQuestion.hasUserAnswer) to.goToQuestion(dailyQuestion.id, SOURCE);
  else if (coupleGame && !coupleGame.hasUserAnswer) to.goToCoupleGame(coupleGame.id, SOURCE);
}

/** Handles what the device reports: reminders of the app's own, pushes of the chat and of marketing. */
export function useOnLocalNotificaton() {
  const debug = useDebugNotifications();
  const { info } = useAlert();
  const openLink = useDeeplinkHandler();
  const openChat = useDeeplinkNavigation({ source: 'chat_push' });
  const navigation = useScreenNavigation();
  const getToday = useGetToday();
  const mutate = useApiMutate();

  return useCallback(
    (notification: DeviceNotification) => {
      const { title = '', foreground, data, finish } = notification;
      debug({ source: 'rn-pn', payload: notification });
      if (isBrazeForegroundNotification(notification)) {
        if (foreground) info(title, undefined, () => void openLink(String(data?.ab_uri)));
        return;
      }
      const chatPush = foreground ? undefined : chatPushOf(notification);
      if (data?.type === LocalNotificationType.StreakReminder) {
        // The cached feed may be yesterday's. It is only used if today's doesn't arrive in time.
        const update = mutate(TODAY_PREFETCH.key, TODAY_PREFETCH.fetcher, false).catch(
          () => undefined,
        );
        void promiseTimeout(update, undefined, 'today').then(() =>
          openReminder(getToday(), navigation),
        );
      } else if (chatPush) {
        const target = transformChatDataIntoDeeplink(toChatData(chatPush));
        if (target) openChat(target);
      }
      finish?.();
    },
    [debug, getToday, info, mutate, navigation, openChat, openLink],
  );
}
