import type { Notification } from 'expo-notifications';

import type { DeviceNotification } from './localNotifications';

/** Remote pushes carry their data where the system that brought them puts it. */
export function toDeviceNotification(
  { request: { content, trigger } }: Notification,
  foreground: boolean,
): DeviceNotification {
  const push = isPush(trigger) ? trigger : undefined;
  return {
    title: content.title ?? undefined,
    foreground,
    data: { ...push?.remoteMessage?.data, ...content.data },
    userInfo: push?.payload,
  };
}

type Trigger = Notification['request']['trigger'];
type Push = Extract<Trigger, { type: 'push' }>;

export const isPush = (trigger: Trigger): trigger is Push =>
  Boolean(trigger && 'type' in trigger && trigger.type === 'push');
