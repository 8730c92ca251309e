import { recording } from '../recording';

/** Tells an advertising network which installs became users. */
export interface AppEvents {
  start(): void;
  /** Only where the user allowed tracking. */
  enableAdvertiserTracking(): Promise<void>;
  setUserId(userId: string): void;
  clearUserId(): void;
  setUserData(data: { email: string }): void;
  getAnonymousId(): Promise<string>;
}

export const appEvents: AppEvents = recording('appEvents', {
  start() {},
  async enableAdvertiserTracking() {},
  setUserId() {},
  clearUserId() {},
  setUserData() {},
  getAnonymousId: async () => 'local-anonymous-id',
});
