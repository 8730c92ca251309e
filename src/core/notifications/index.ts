export { Channels, LocalNotificationType, OneSignalNotification } from './kinds';
export {
  cancelLocalNotification,
  cancelLocalNotifications,
  initRNPushNotification,
  showLocalNotification,
  type LocalNotificationRequest,
} from './localNotifications';
export { hasPushNotificationPermissions, requestPushNotificationPermissions } from './permission';
export { registerDevice } from './registerDevice';
export { useCheckNotificationsPermissionsOnRestart } from './useCheckNotificationsPermissionsOnRestart';
export { usePushNotificationPermissions } from './usePushNotificationPermissions';
