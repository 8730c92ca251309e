export { useChatTabLockStatus } from './useChatTabLockStatus';
