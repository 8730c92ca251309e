export type { ChatConnection, ChatEvent, RealtimeNotificationName } from './RealtimeContext';
export { useRealtimeNotifications, useSubscribeToRealtimeNotification } from './RealtimeContext';
export { RealtimeNotificationsStreamProvider } from './RealtimeNotificationsStreamProvider';
