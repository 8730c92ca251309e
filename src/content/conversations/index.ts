export { useChatTabLockStatus } from './useChatTabLockStatus';
export { useConversation } from './useConversation';
export { useGetConversationChannel } from './useGetConversationChannel';
export { useLatestConversations } from './useLatestConversations';
