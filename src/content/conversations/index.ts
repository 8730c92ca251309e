export { useChatTabLockStatus, useGetConversationChannel } from './chatTab';
export { useConversation } from './useConversation';
export { useLatestConversations } from './useLatestConversations';
