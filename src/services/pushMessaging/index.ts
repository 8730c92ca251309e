import { localPushMessaging } from './localPushMessaging';
import type { PushMessaging } from './pushMessaging';

export type { DeviceState, PushMessage, PushMessaging } from './pushMessaging';

export const pushMessaging: PushMessaging = localPushMessaging;
