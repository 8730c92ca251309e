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
  removeShownNotifications,
  unregisterDevice,
} from './localNotifications';
export {
  hasPushNotificationPermissions,
  requestPushNotificationPermissions,
  useCheckNotificationsPermissionsOnRestart,
  usePushNotificationPermissions,
} from './permissions';
