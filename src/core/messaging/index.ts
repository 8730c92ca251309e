export { braze } from './braze';
export * from './messaging';
export { isBrazeForegroundNotification, useBrazeNotifications } from './useBrazeNotifications';
export { useOneSignalNotifications } from './useOneSignalNotifications';
