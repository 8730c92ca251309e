import { controls, inlet, recording } from '../recording';
import type { PushMessage, PushMessaging } from './pushMessaging';
import { localPushToken, receivePushes } from './receivePushes';

const tags: Record<string, string> = {};
const opened = inlet<PushMessage>();
const clicks = inlet<{ url?: string }>();
const foreground = inlet<PushMessage>();
let stopListening: (() => void)[] = [];

export const pushControls = controls('pushMessaging', {
  /** A push arrives while the app is in use. */
  receive: foreground.send,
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
  getDeviceState: async () => ({ userId: 'local-push-user', pushToken: localPushToken() }),
  onForegroundPush(handler) {
    stopListening.push(foreground.listen(handler));
    receivePushes(foreground.send);
  },
  onOpenedPush(handler) {
    stopListening.push(opened.listen(handler));
  },
  onInAppMessageClick: clicks.listen,
  clearPushHandlers() {
    stopListening.forEach(stop => stop());
    stopListening = [];
  },
});
