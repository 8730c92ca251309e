import { isCoupleChat } from '@/content/rules';
import { logError } from '@/core/logging';
import { android } from '@/lib/config';
import type { ChatData } from '@/navigation/links';
import type { DeviceNotification } from '@/services/localNotifications';
import type { ConversationType } from '@contract/content';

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
