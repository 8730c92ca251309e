import { z } from 'zod';

import type {
  ChannelIdReply,
  ChatTokenReply,
  ConversationChannelsReply,
  CoupleChannelReply,
  RegisterDeviceReply,
} from '../../../contract/chat';
import type { ChatClient } from '../../chatClient';
import type { Call } from '../../http/Call';
import { Refusal } from '../../http/checks';
import { route, routeWithBody } from '../../http/route';
import { conversationOfKey } from '../../state/answers';
import { conversationIn, conversationItem } from '../conversations/conversationItems';
import { ensureConversationChannel, ensureCoupleChannel } from './coupleChat';

const chatOf = ({ service }: Call): ChatClient => {
  if (!service.chat) throw new Refusal(503, 'No chat service runs');
  return service.chat;
};

function checkPartner(call: Call) {
  chatOf(call);
  if (!call.partner) throw new Refusal(404, 'There is no partner to chat with');
}

export const chatRoutes = [
  route('POST', '/chat/token', (call): ChatTokenReply => ({
    userToken: chatOf(call).userToken(call.me.profile.userId),
  })),

  routeWithBody(
    'POST',
    '/chat/register-device',
    z.object({ token: z.string() }),
    (): RegisterDeviceReply => ({ success: true }),
  ),

  route('GET', '/chat/legacy-chat', (call): CoupleChannelReply => {
    checkPartner(call);
    return { legacyChannelId: ensureCoupleChannel(call.service, call.couple) };
  }),

  route('GET', '/chat/{type}/{id}', (call): ChannelIdReply => {
    checkPartner(call);
    const conversation = conversationIn(call);
    if (!conversationItem(call, conversation))
      throw new Refusal(404, 'There is no such conversation');
    return { channelId: ensureConversationChannel(call.service, call.couple, conversation) };
  }),

  /**
   * Opens a chat channel for every conversation that either partner has answered. `completedAt` is only set
   * when all of them exist, since the app takes a channel from a later time for that of a new conversation.
   */
  route('PUT', '/chat/ensure-conversation-channels', (call): ConversationChannelsReply => {
    checkPartner(call);
    const { service, couple } = call;
    for (const key of Object.keys(couple.answers))
      ensureConversationChannel(service, couple, conversationOfKey(key));
    // By the real clock, as the chat's dates are.
    if (!Object.keys(service.state.queuedRequests).length)
      couple.channelsCreatedAt ??= new Date().toISOString();
    return { coupleId: couple.id, completedAt: couple.channelsCreatedAt };
  }),
];
