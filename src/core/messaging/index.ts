export { braze } from './braze';
export * from './messaging';
export { oneSignal } from './oneSignal';
export { isBrazeForegroundNotification, useBrazeNotifications } from './useBrazeNotifications';
export { useOneSignalNotifications } from './useOneSignalNotifications';
