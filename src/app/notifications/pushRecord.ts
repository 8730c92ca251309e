import { isCoupleChat } from '@/content/rules';
import { logError } from '@/core/logging';
import { android } from '@/lib/config';
import { usableId, type ChatData } from '@/navigation/links';
import type { CustomerPush } from '@/services/customerMessaging';
import type { DeviceNotification } from '@/services/localNotifications';
import type { PushMessage } from '@/services/pushMessaging';
import type { ConversationType } from '@contract/content';

/** The data of a remote push. */
export interface PushNotificationData {
  /** If set, it alone decides which screen opens. */
  deeplink?: string;
  /** Id of a daily question. */
  id?: string;
  /** One of `OneSignalNotification`, or a kind that this version doesn't know. */
  type?: string;
  quizId?: string;
  packId?: string;
  /** Which question of the pack. */
  questionIndex?: number;
  tipId?: string;
  gameId?: string;
  /** The push's type in analytics. */
  tracking?: string;
}

/** A push from either of the two messaging services. */
export type PushRecord = PushMessage | CustomerPush;

/** Undefined for a push without data. */
export function additionalDataOf(push: PushRecord): PushNotificationData | undefined {
  if (!('additionalData' in push) || !push.additionalData) return undefined;
  const data = push.additionalData as PushNotificationData;
  return {
    ...data,
    id: usableId(data.id),
    quizId: usableId(data.quizId),
    packId: usableId(data.packId),
    tipId: usableId(data.tipId),
    gameId: usableId(data.gameId),
  };
}

/** The data that decides what a tap opens. A link that the user has already opened isn't opened again. */
export function tappedDataOf(push: PushRecord): PushNotificationData {
  if (!('deeplink' in push) || !push.deeplink) return additionalDataOf(push) ?? {};
  return push.push_event_type === 'push_received' ? { deeplink: push.deeplink } : {};
}

interface ChatPushData {
  type?: unknown;
  conversationId?: string;
  conversationType?: ConversationType;
  packId?: string;
  /** JSON of the channel, on Android. */
  channel?: string;
  /** "messaging:" and the channel's id, on iOS. */
  channelId?: string;
}

/** The chat service's data, wherever the system put it; undefined for other notifications. */
export const chatPushOf = ({ data, userInfo }: DeviceNotification): ChatPushData | undefined =>
  [data, userInfo].find(record => record?.type === 'partner_chat');

function channelIdOf({ channel, channelId }: ChatPushData): string | undefined {
  try {
    return android()
      ? (JSON.parse(channel!) as { id: string }).id
      : channelId!.split('messaging:')[1];
  } catch (error) {
    logError(error, '[chat push]');
    return undefined;
  }
}

export const toChatData = (push: ChatPushData): ChatData => ({
  id: push.conversationId,
  type: push.conversationType,
  packId: push.packId,
  isCoupleChat: isCoupleChat(channelIdOf(push)),
});
