import { useOnce, useOnChange } from '@/core/hooks';
import { addBreadcrumb, logError } from '@/core/logging';
import { appEvents } from '@/services/attribution';

import * as productAnalytics from './productAnalytics';
import { usageAnalytics } from './usageAnalytics';

const logFailedStart = (error: unknown) => logError(error, 'Could not start the analytics');

/**
 * Passes each call on to all analytics services that support it. Without its keys, product
 * analytics isn't started and is skipped.
 */
export class Analytics {
  /** Never fails: the app starts without analytics rather than not at all. */
  async init(): Promise<void> {
    await Promise.all([
      productAnalytics.init().catch(logFailedStart),
      usageAnalytics.init().catch(logFailedStart),
    ]);
  }

  async identify(userId: string): Promise<void> {
    if (productAnalytics.isStarted()) productAnalytics.setUserId(userId);
    usageAnalytics.setUserId(userId);
    appEvents.setUserId(userId);
  }

  async setUserProperties(properties: object): Promise<void> {
    await Promise.all([
      productAnalytics.isStarted() && productAnalytics.setUserProperties(properties),
      usageAnalytics.setUserProperties(properties),
    ]);
  }

  async setUserPropertyArray(name: string, values: readonly string[]): Promise<void> {
    if (productAnalytics.isStarted()) productAnalytics.setUserPropertyArray(name, values);
  }

  async track(name: string, properties: object = {}): Promise<void> {
    if (productAnalytics.isStarted())
      productAnalytics.logEvent(name, properties).catch(() => undefined);
    addBreadcrumb(name, properties);
    tellFollowers(name, JSON.stringify(properties));
  }

  /** `customName` replaces the screen's name where one screen shows many things. */
  async screenView(
    name: string,
    properties?: { customName?: string; [property: string]: unknown },
  ): Promise<void> {
    if (productAnalytics.isStarted()) productAnalytics.screenView(name, properties);
    usageAnalytics.screenView(name, properties);
    tellFollowers('screen_view', name);
  }

  async reset(): Promise<void> {
    try {
      if (productAnalytics.isStarted()) productAnalytics.reset();
      appEvents.clearUserId();
      usageAnalytics.reset();
    } catch (error) {
      logError(error, 'Could not reset the analytics');
    }
  }
}

export const analytics = new Analytics();

export const useAnalytics = (): Analytics => analytics;

export const useTrackOpen = (name: string, properties?: object): void =>
  useOnce(() => void analytics.track(name, properties));

/** Tracks the event when the data is first there, and again whenever it changes. */
export const useTrackOpenOnData = (name: string, data: object | null | undefined): void =>
  useOnChange(data, current => void (current && analytics.track(name, current)), true);

export const useTrackScreenView = (
  name: string,
  properties?: Parameters<Analytics['screenView']>[1],
): void => useOnce(() => void analytics.screenView(name, properties));

/** On unmount, tracks the event that `makeEvent` returns then. Uses the function of the first render. */
export const useTrackClose = (
  makeEvent: () => { name: string; event?: object } | null | undefined,
): void =>
  useOnce(() => () => {
    const closing = makeEvent();
    if (closing) analytics.track(closing.name, closing.event);
  });

export const useTrackOnVisible = (visible: boolean | undefined, name: string): void =>
  useOnChange(visible, isVisible => void (isVisible && analytics.screenView(name)), true);

/** Given the event's name and its properties as JSON, or "screen_view" and the name of the screen. */
type EventFollower = (name: string, value: string) => void;

const followers = new Set<EventFollower>();

/**
 * For higher layers that react to events, such as attribution and in-app messages: they subscribe at start-up
 * and are called in that order. Returns a function that unsubscribes.
 */
export const followEvents = (follower: EventFollower): (() => void) => {
  followers.add(follower);
  return () => followers.delete(follower);
};

const tellFollowers: EventFollower = (name, value) =>
  followers.forEach(follower => follower(name, value));
