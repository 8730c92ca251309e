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
  usePushNotificationPermissions,
} from './permission';
export { registerDevice } from './registerDevice';
