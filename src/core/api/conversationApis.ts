import { get, head, path, post, put } from '@/core/requests';
import type {
  ChannelIdReply,
  ChatTokenReply,
  ConversationChannelsReply,
  CoupleChannelReply,
  RegisterDeviceReply,
  RegisterDeviceRequest,
} from '@contract/chat';
import type {
  ConversationIdentity,
  ConversationRecommendation,
  ConversationType,
  QuestionRecord,
  QuizRecord,
} from '@contract/content';
import type {
  ConversationsReply,
  FetchConversationsRequest,
  RateConversationRequest,
  TodaysConversationsReply,
} from '@contract/conversations';

const ratingOf = (type: ConversationType, id: string) =>
  path('/conversations/{type}/{id}/ratings/bringsUsTogether', { type, id });

export const ConversationsApi = {
  today: () => get<TodaysConversationsReply>('/conversations/today'),

  question: (id: string) => get<QuestionRecord>(path('/conversations/question/{id}', { id })),

  quiz: (id: string) => get<QuizRecord>(path('/conversations/quiz/{id}', { id })),

  rate: (
    type: ConversationType,
    id: string,
    bringsUsTogether: boolean,
    feedback: RateConversationRequest['feedback'],
  ) => put(ratingOf(type, id), { bringsUsTogether, feedback } satisfies RateConversationRequest),

  /** `notFound` when the user has not rated this conversation yet. */
  fetchRating: (type: ConversationType, id: string) => head(ratingOf(type, id)),

  fetchConversations: (identities: ConversationIdentity[]) =>
    post<ConversationsReply>('/conversations', {
      identities,
    } satisfies FetchConversationsRequest),

  /** Pages count from 0. */
  getLatest: (pageIndex: number, pageSize: number) =>
    get<ConversationsReply>('/conversations/latest', { pageSize, pageIndex }),

  getRecommendation: () => get<ConversationRecommendation>('/conversations/recommendations'),

  shuffleRecommendation: () => post('/conversations/recommendations'),
};

export const ChatApi = {
  token: () => post<ChatTokenReply>('/chat/token'),

  registerDevice: (token: string) =>
    post<RegisterDeviceReply>('/chat/register-device', { token } satisfies RegisterDeviceRequest),

  getChannelId: (type: ConversationType, id: string) =>
    get<ChannelIdReply>(path('/chat/{type}/{id}', { type, id })),

  getCoupleChannel: () => get<CoupleChannelReply>('/chat/legacy-chat'),

  ensureConversationChannels: () =>
    put<ConversationChannelsReply>('/chat/ensure-conversation-channels'),
};
