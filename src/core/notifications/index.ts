export { Channels, LocalNotificationType, OneSignalNotification } from './kinds';
export {
  cancelLocalNotification,
  cancelLocalNotifications,
  initRNPushNotification,
  showLocalNotification,
  type LocalNotificationRequest,
} from './localNotifications';
export {
  hasPushNotificationPermissions,
  requestPushNotificationPermissions,
  useCheckNotificationsPermissionsOnRestart,
} from './permission';
export { registerDevice } from './registerDevice';
export { usePushNotificationPermissions } from './usePushNotificationPermissions';
