export interface PushMessage {
  title?: string;
  body?: string;
  additionalData?: object;
}

export interface DeviceState {
  userId?: string;
  emailAddress?: string;
  pushToken?: string;
}

/** Sends pushes and messages inside the app. A handler given later takes the place of the earlier. */
export interface PushMessaging {
  start(appId: string): void;
  requirePrivacyConsent(isRequired: boolean): void;
  /** Levels from 0, silent, to 6, everything. */
  setLogLevel(log: number, onScreen: number): void;
  shareLocation(isShared: boolean): void;
  pauseInAppMessages(isPaused: boolean): void;
  /** Shows the message that waits for an event of this name. */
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
  /** For pushes that the user opened, also the one that started the app. */
  onOpenedPush(handler: (push: PushMessage) => void): void;
  onInAppMessageClick(handler: (click: { url?: string }) => void): void;
  clearPushHandlers(): void;
}
