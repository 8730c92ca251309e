import { CodeGenerator, type ConfigPlugin, withAppDelegate } from 'expo/config-plugins';

const CHANGES = [
  {
    tag: 'notifications-import',
    anchor: /import Expo$/,
    offset: 1,
    newSrc: 'internal import ExpoNotifications\nimport UserNotifications',
  },
  {
    tag: 'notifications',
    anchor: /let delegate = ReactNativeDelegate/,
    offset: 0,
    newSrc: '    UNUserNotificationCenter.current().delegate = NotificationCenterManager.shared',
  },
];

/**
 * OneSignal takes the only place for a listener to notifications on iOS, and passes them on to the listener that
 * was there before. So Expo's has to be there first.
 */
const expoNotificationsFirst: ConfigPlugin = app =>
  withAppDelegate(app, mod => {
    for (const change of CHANGES) {
      const src = mod.modResults.contents;
      const merged = CodeGenerator.mergeContents({ ...change, src, comment: '//' });
      mod.modResults.contents = merged.contents;
    }
    return mod;
  });

export default expoNotificationsFirst;
