import { get, path, post, put } from '@/core/requests';
import type {
  ChannelIdAnswer,
  ChatTokenAnswer,
  ConversationChannelsAnswer,
  CoupleChannelAnswer,
  RegisterDeviceAnswer,
  RegisterDeviceRequest,
} from '@contract/chat';
import type { ConversationType } from '@contract/content';

export const ChatApi = {
  token: () => post<ChatTokenAnswer>('/chat/token'),

  registerDevice: (token: string) =>
    post<RegisterDeviceAnswer>('/chat/register-device', { token } satisfies RegisterDeviceRequest),

  getChannelId: (type: ConversationType, id: string) =>
    get<ChannelIdAnswer>(path('/chat/{type}/{id}', { type, id })),

  getCoupleChannel: () => get<CoupleChannelAnswer>('/chat/legacy-chat'),

  ensureConversationChannels: () =>
    put<ConversationChannelsAnswer>('/chat/ensure-conversation-channels'),
};
