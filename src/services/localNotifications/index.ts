import { deviceNotifications } from './deviceNotifications';
import type { LocalNotifications } from './localNotifications';

export type { DeviceNotification, LocalNotifications } from './localNotifications';

export const localNotifications: LocalNotifications = deviceNotifications;
