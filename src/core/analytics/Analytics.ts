import { addBreadcrumb, logError } from '@/core/logging';
import { appEvents } from '@/services/attribution';

import * as amplitude from './amplitude';
import { tellFollowers } from './eventFollowers';
import { firebaseAnalytics } from './firebaseAnalytics';

const logFailedStart = (error: unknown) => logError(error, 'Could not start the analytics');

/**
 * Hands every call to the services that take it. Without its keys product analytics never starts;
 * the others then do without it.
 */
export class Analytics {
  /** Never fails: the app starts without analytics rather than not at all. */
  async init(): Promise<void> {
    await Promise.all([
      amplitude.init().catch(logFailedStart),
      firebaseAnalytics.init().catch(logFailedStart),
    ]);
  }

  async identify(userId: string): Promise<void> {
    if (amplitude.isStarted()) amplitude.setUserId(userId);
    firebaseAnalytics.setUserId(userId);
    appEvents.setUserId(userId);
  }

  async setUserProperties(properties: object): Promise<void> {
    await Promise.all([
      amplitude.isStarted() && amplitude.setUserProperties(properties),
      firebaseAnalytics.setUserProperties(properties),
    ]);
  }

  async setUserPropertyArray(name: string, values: readonly string[]): Promise<void> {
    if (amplitude.isStarted()) amplitude.setUserPropertyArray(name, values);
  }

  async track(name: string, properties: object = {}): Promise<void> {
    if (amplitude.isStarted()) amplitude.logEvent(name, properties).catch(() => undefined);
    addBreadcrumb(name, properties);
    tellFollowers(name, JSON.stringify(properties));
  }

  /** `customName` replaces the screen's name where one screen shows many things. */
  async screenView(
    name: string,
    properties?: { customName?: string; [property: string]: unknown },
  ): Promise<void> {
    if (amplitude.isStarted()) amplitude.screenView(name, properties);
    firebaseAnalytics.screenView(name, properties);
    tellFollowers('screen_view', name);
  }

  async reset(): Promise<void> {
    try {
      if (amplitude.isStarted()) amplitude.reset();
      appEvents.clearUserId();
      firebaseAnalytics.reset();
    } catch (error) {
      logError(error, 'Could not reset the analytics');
    }
  }
}

export const analytics = new Analytics();
