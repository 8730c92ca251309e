import { z } from 'zod';

import type {
  ChannelIdAnswer,
  ChatTokenAnswer,
  ConversationChannelsAnswer,
  CoupleChannelAnswer,
  RegisterDeviceAnswer,
} from '../../../contract/chat';
import type { ChatClient } from '../../chatClient';
import type { Call } from '../../http/Call';
import { Refusal } from '../../http/Refusal';
import { route, routeWithBody } from '../../http/route';
import { conversationOfKey, hasBothAnswers } from '../../state/answers';
import { conversationIn } from '../conversations/conversationItems';
import { ensureConversationChannel, ensureCoupleChannel } from './coupleChat';

const chatOf = ({ service }: Call): ChatClient => {
  if (!service.chat) throw new Refusal(503, 'No chat service runs');
  return service.chat;
};

function coupleChatOf(call: Call): ChatClient {
  if (!call.partner) throw new Refusal(404, 'There is no partner to chat with');
  return chatOf(call);
}

export const chatRoutes = [
  route('POST', '/chat/token', (call): ChatTokenAnswer => ({
    userToken: chatOf(call).userToken(call.me.profile.userId),
  })),

  routeWithBody(
    'POST',
    '/chat/register-device',
    z.object({ token: z.string() }),
    (): RegisterDeviceAnswer => ({ success: true }),
  ),

  route('GET', '/chat/legacy-chat', async (call): Promise<CoupleChannelAnswer> => ({
    legacyChannelId: await ensureCoupleChannel(coupleChatOf(call), call.me),
  })),

  route('GET', '/chat/{type}/{id}', async (call): Promise<ChannelIdAnswer> => {
    const conversation = conversationIn(call);
    const chat = coupleChatOf(call);
    return { channelId: await ensureConversationChannel(chat, call.me, conversation) };
  }),

  /** Makes the channels of all that the two have both answered. */
  route('PUT', '/chat/ensure-conversation-channels', async call => {
    const chat = coupleChatOf(call);
    for (const [key] of Object.entries(call.couple.answers).filter(hasBothAnswers))
      await ensureConversationChannel(chat, call.me, conversationOfKey(key));
    return {
      coupleId: call.couple.id,
      completedAt: new Date(call.now).toISOString(),
    } satisfies ConversationChannelsAnswer;
  }),
];
