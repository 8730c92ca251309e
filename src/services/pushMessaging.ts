import { API_URL, isSteerable } from '@/lib/config';

import { controls, eventQueue, recording } from './recording';
import { getPlainStore } from './storage';

export interface PushMessage {
  title?: string;
  body?: string;
  additionalData?: object;
}

interface DeviceState {
  userId?: string;
  emailAddress?: string;
  pushToken?: string;
}

/**
 * The service for pushes and in-app messages. Names such as `hasOneSignalSdk` refer to it. Setting a handler
 * replaces the former one.
 */
export interface PushMessaging {
  start(): void;
  requirePrivacyConsent(isRequired: boolean): void;
  /** Levels from 0, silent, to 6, everything. */
  setLogLevel(log: number, onScreen: number): void;
  shareLocation(isShared: boolean): void;
  pauseInAppMessages(isPaused: boolean): void;
  /** Shows the in-app message that is configured for this event. */
  addTrigger(name: string, value: string): void;
  sendTags(tags: Record<string, string>): Promise<void>;
  getTags(): Promise<Record<string, string> | null>;
  setExternalUserId(userId: string): void;
  removeExternalUserId(): Promise<void>;
  setEmail(email: string): void;
  logOutEmail(): Promise<void>;
  setLanguage(language: string): Promise<void>;
  getDeviceState(): Promise<DeviceState | null>;
  /** For pushes that arrive while the app is in use. */
  onForegroundPush(handler: (push: PushMessage) => void): void;
  /** For pushes that the user has opened, including the one that launched the app. */
  onOpenedPush(handler: (push: PushMessage) => void): void;
  onInAppMessageClick(handler: (click: { url?: string }) => void): void;
  clearPushHandlers(): void;
}

const TOKEN_KEY = 'localPushToken';
const PAUSE_MS = 5_000;

/** The address of the local service, which also delivers pushes. Empty for hosted services and in unit tests. */
const address =
  isSteerable && process.env.NODE_ENV !== 'test' && API_URL?.startsWith('http:') ? API_URL : '';

function readToken() {
  const store = getPlainStore();
  // Phones have no `crypto`.
  const token = store.getString(TOKEN_KEY) ?? `local-push-${Math.random().toString(36).slice(2)}`;
  store.set(TOKEN_KEY, token);
  return token;
}

let token: string | undefined;

/** The local service identifies this app by the token, which is therefore stored. */
const localPushToken = () => (token ??= address ? readToken() : 'local-push-token');

/** Long polling: each request stays open until there are pushes, followed by the next request. */
async function pollPushes(onPush: (push: PushMessage) => void) {
  for (;;) {
    try {
      const answer = await fetch(`${address}/pushes/${localPushToken()}`);
      ((await answer.json()) as PushMessage[]).forEach(onPush);
    } catch {
      await new Promise(resolve => setTimeout(resolve, PAUSE_MS));
    }
  }
}

let isPolling = false;

function startPolling(onPush: (push: PushMessage) => void) {
  if (!address || isPolling) return;
  isPolling = true;
  void pollPushes(onPush);
}

const tags: Record<string, string> = {};
const opened = eventQueue<PushMessage>();
const clicks = eventQueue<{ url?: string }>();
/** Pushes that arrive while the app is in use. */
export const foregroundPushes = eventQueue<PushMessage>();
let stopListening: (() => void)[] = [];

export const pushControls = controls('pushMessaging', {
  /** Simulates a push that arrives while the app is in use. */
  receive: foregroundPushes.send,
  /** Simulates that the user opens a push. */
  open: opened.send,
  /** Simulates that the user presses an in-app message. */
  click: (url?: string) => clicks.send({ url }),
});

export const pushMessaging: PushMessaging = recording('pushMessaging', {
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
  getDeviceState: async () =>
    isSteerable ? { userId: 'local-push-user', pushToken: localPushToken() } : null,
  onForegroundPush(handler) {
    stopListening.push(foregroundPushes.listen(handler));
    startPolling(foregroundPushes.send);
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
