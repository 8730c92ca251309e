export {
  cancelLocalNotification,
  cancelLocalNotifications,
  Channels,
  initRNPushNotification,
  LocalNotificationType,
  OneSignalNotification,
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
