export type { ChatConnection, ChatEvent } from './chatConnection';
export type { RealtimeNotificationName } from './notificationNames';
export { useRealtimeNotifications } from './RealtimeContext';
export { RealtimeNotificationsStreamProvider } from './RealtimeNotificationsStreamProvider';
export { useSubscribeToRealtimeNotification } from './useSubscribeToRealtimeNotification';
