export { getIsAnswered, useChatTabLockStatus } from './chatTab';
