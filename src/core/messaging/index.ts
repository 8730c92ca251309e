export {
  customerMessages,
  isBrazeForegroundNotification,
  useBrazeNotifications,
} from './customerMessages';
export * from './messaging';
export { useOneSignalNotifications } from './pushMessages';
