import { Button, Filler, Label } from '@/components';
import { STREAK_REMINDER_ID } from '@/content/streaks';
import { LocalNotificationType, showLocalNotification } from '@/core/notifications';
import { useSettings } from '@/core/settings';

import { DebugSheet, type SheetProps } from './parts';

const test = { title: 'Test notification title!', type: LocalNotificationType.None };
const body = 'This is the notification body';

export const NotificationsTest = ({ dismiss }: SheetProps) => (
  <DebugSheet dismiss={dismiss}>
    <Button inline="mt:16" onPress={() => showLocalNotification({ ...test, body })}>
      Test notification
    </Button>
    <Button
      inline="mt:16"
      onPress={() => showLocalNotification({ ...test, body, time: Date.now() + 3000 })}
    >
      Test notification in 3s
    </Button>
    <Button
      inline="mt:16"
      onPress={() =>
        showLocalNotification({
          ...test,
          id: STREAK_REMINDER_ID,
          body: 'Tap for daily conversation',
          type: LocalNotificationType.StreakReminder,
        })
      }
    >
      Test open daily conversation
    </Button>
  </DebugSheet>
);

export function PushNotificationsInfo({ dismiss }: SheetProps) {
  const { settings } = useSettings();
  const { lastKnownPushToken, lastKnownPushTokenSaved } = settings;
  return (
    <DebugSheet dismiss={dismiss}>
      <Label bodyBold inline="mt:16">
        Push Notifications
      </Label>
      <Label body selectable>{`Last Known Token: ${lastKnownPushToken ?? 'none'}`}</Label>
      {lastKnownPushTokenSaved ? (
        <Label body>{`Token saved: ${new Date(lastKnownPushTokenSaved).toDateString()}`}</Label>
      ) : null}
      <Filler height={40} />
      <Label bodyBold>Settings</Label>
      <Label body>{`Has prompted: ${settings.notificationsPermissionsRequested}`}</Label>
      <Label body>{`Notifications enabled: ${settings.notificationsPermissionsAccepted}`}</Label>
    </DebugSheet>
  );
}
