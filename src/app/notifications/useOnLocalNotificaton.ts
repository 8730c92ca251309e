import { useCallback } from 'react';

import { useGetToday } from '@/content/today';
import { isBrazeForegroundNotification } from '@/core/messaging';
import { LocalNotificationType } from '@/core/notifications';
import { useAlert } from '@/navigation/alerts';
import {
  transformChatDataIntoDeeplink,
  useDeeplinkHandler,
  useDeeplinkNavigation,
} from '@/navigation/links';
import { useScreenNavigation } from '@/navigation/routes';
import type { DeviceNotification } from '@/services/localNotifications';

import { chatPushOf, toChatData } from './chatPush';
import { openReminder } from './openReminder';
import { useDebugNotifications } from './useDebugNotifications';

/** Handles what the device reports: reminders of the app's own, pushes of the chat and of marketing. */
export function useOnLocalNotificaton() {
  const debug = useDebugNotifications();
  const { info } = useAlert();
  const openLink = useDeeplinkHandler();
  const openChat = useDeeplinkNavigation({ source: 'chat_push' });
  const navigation = useScreenNavigation();
  const getToday = useGetToday();

  return useCallback(
    (notification: DeviceNotification) => {
      const { title = '', foreground, data, finish } = notification;
      debug({ source: 'rn-pn', payload: notification });
      if (isBrazeForegroundNotification(notification)) {
        if (foreground) info(title, undefined, () => void openLink(String(data?.ab_uri)));
        return;
      }
      const chatPush = foreground ? undefined : chatPushOf(notification);
      if (data?.type === LocalNotificationType.StreakReminder) openReminder(getToday(), navigation);
      else if (chatPush) {
        const target = transformChatDataIntoDeeplink(toChatData(chatPush));
        if (target) openChat(target);
      }
      finish?.();
    },
    [debug, getToday, info, navigation, openChat, openLink],
  );
}
