export type { ChatConnection, ChatEvent, RealtimeNotificationName } from './chatConnection';
export { useRealtimeNotifications, useSubscribeToRealtimeNotification } from './RealtimeContext';
export { RealtimeNotificationsStreamProvider } from './RealtimeNotificationsStreamProvider';
