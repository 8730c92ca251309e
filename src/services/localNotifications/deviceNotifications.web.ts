export { standIn as deviceNotifications } from './standIn';
