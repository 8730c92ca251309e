import { controls, inlet, recording } from '../recording';
import type { PushMessage, PushMessaging } from './pushMessaging';

const tags: Record<string, string> = {};
const opened = inlet<PushMessage>();
const clicks = inlet<{ url?: string }>();
let onForegroundPush: ((push: PushMessage) => void) | undefined;
let stopOpened: (() => void) | undefined;

export const pushControls = controls('pushMessaging', {
  /** A push arrives while the app is in use. */
  receive: (push: PushMessage) => onForegroundPush?.(push),
  /** The user opens a push. */
  open: opened.send,
  /** The user presses a message inside the app. */
  click: (url?: string) => clicks.send({ url }),
});

export const localPushMessaging: PushMessaging = recording('pushMessaging', {
  start() {},
  requirePrivacyConsent() {},
  setLogLevel() {},
  shareLocation() {},
  pauseInAppMessages() {},
  addTrigger() {},
  async sendTags(changes) {
    Object.assign(tags, changes);
  },
  getTags: async () => ({ ...tags }),
  setExternalUserId() {},
  async removeExternalUserId() {},
  setEmail() {},
  async logOutEmail() {},
  async setLanguage() {},
  getDeviceState: async () => ({ userId: 'local-push-user', pushToken: 'local-push-token' }),
  onForegroundPush(handler) {
    onForegroundPush = handler;
  },
  onOpenedPush(handler) {
    stopOpened = opened.listen(handler);
  },
  onInAppMessageClick: clicks.listen,
  clearPushHandlers() {
    onForegroundPush = undefined;
    stopOpened?.();
  },
});
