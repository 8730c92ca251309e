import { AuthApi, ChatApi } from '@/core/api';
import { logError, logNonFatal } from '@/core/logging';
import { getSetting } from '@/core/settings';
import { t } from '@/core/texts';
import { dev } from '@/lib/config';
import { promiseTimeout } from '@/lib/utils';
import { localNotifications, type DeviceNotification } from '@/services/localNotifications';

/** The type of a remote push, as in its `type` field. */
export enum OneSignalNotification {
  DailyQuestion = 'daily_question',
  Quiz = 'couple_quiz',
  DailyTip = 'daily_tip',
  Tip = 'tip',
  CoupleGame = 'couple_game',
}

/** The type of one of the app's own notifications. */
export enum LocalNotificationType {
  None = 0,
  StreakReminder = 1,
}

/** Under these ids Android lists the notifications in its settings. */
export const Channels = {
  localChannelId: 'twained-notifications',
  remoteChannelId: 'twained-remote-notifications',
} as const;

export interface LocalNotificationRequest {
  /** A new one is made when absent. */
  id?: number;
  title: string;
  body: string;
  type: LocalNotificationType;
  meta?: Record<string, unknown>;
  /** In milliseconds since the epoch. By default the notification is shown at once. */
  time?: number;
}

/** Counts periods of ten seconds, since milliseconds don't fit into Android's ids. */
const newId = () => Math.round(Date.now() / 10_000);

export function showLocalNotification(request: LocalNotificationRequest) {
  const id = request.id || newId();
  localNotifications.show({
    id,
    channelId: Channels.localChannelId,
    title: request.title,
    message: request.body,
    userInfo: { id, type: request.type, ...request.meta },
    playSound: false,
    date: request.time === undefined ? undefined : new Date(request.time),
  });
}

export const cancelLocalNotification = (id: number) => localNotifications.cancel(String(id));

export const cancelLocalNotifications = () => localNotifications.cancelAll();

export const removeShownNotifications = () => localNotifications.removeShown();

interface Listeners {
  onNotification: (notification: DeviceNotification) => void;
  onToken: (token: string) => void;
  requestPermissions: boolean;
}

/** Opening the app clears its badge. */
async function clearBadge() {
  if ((await localNotifications.getBadge()) > 0) localNotifications.setBadge(0);
}

/** Returns a function that unsubscribes. */
export function initRNPushNotification(listeners: Listeners) {
  clearBadge().catch(error => logError(error, 'Could not clear the badge'));
  return localNotifications.configure({
    ...listeners,
    channels: [
      { id: Channels.localChannelId, name: t('settings.notifications'), playSound: false },
      {
        id: Channels.remoteChannelId,
        name: t('settings.notification_preferences_push_section_title'),
        playSound: true,
      },
    ],
    onTokenError(error) {
      // Simulators never get a push token.
      if (!dev()) logError(error, 'error registering for push notifications');
    },
  });
}

/** Being offline or signed out is no fault of the registration. */
const isExpected = (error: string) =>
  ['Network Error', 'Request failed with status code 401'].includes(error) ||
  error.startsWith('timeout');

/** Registers this device for chat pushes; true if that worked. */
export async function registerDevice(token: string | undefined) {
  if (!token) {
    logNonFatal('No token provided on registration');
    return false;
  }
  const { data, error } = await ChatApi.registerDevice(token);
  if (data?.success) return true;
  if (error && !isExpected(error)) logNonFatal(`Could not register device error: ${error}`);
  return false;
}

/**
 * Call it before the sign-out. Otherwise this device would go on showing the partner's messages. If the service doesn't
 * confirm it, the system is asked to refuse them.
 */
export async function unregisterDevice() {
  const token = getSetting('lastKnownPushToken');
  if (!token) return;
  const reply = await promiseTimeout(AuthApi.logout(token), undefined, 'logout');
  if (!reply || reply.error) localNotifications.refusePushes();
}
