export {
  cancelLocalNotification,
  cancelLocalNotifications,
  Channels,
  initRNPushNotification,
  LocalNotificationType,
  OneSignalNotification,
  showLocalNotification,
  type LocalNotificationRequest,
  registerDevice,
} from './localNotifications';
export {
  hasPushNotificationPermissions,
  requestPushNotificationPermissions,
  useCheckNotificationsPermissionsOnRestart,
  usePushNotificationPermissions,
} from './permissions';
