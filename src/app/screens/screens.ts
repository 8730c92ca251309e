import type { ComponentType } from 'react';

import type { ScreenName } from './screenNames';

/** Loads a screen's code when the screen is first opened. */
export type LoadScreen = () => Promise<ComponentType>;

/**
 * Which screen a route shows, a line each:
 * `Login: () => import('@/features/accounts').then(feature => feature.SessionExpiredLogin),`
 * A route without a line shows a placeholder; `npm run screens` lists those.
 */
export const screens: Partial<Record<ScreenName, LoadScreen>> = {
  ScreenLock: () => import('@/features/screenLock').then(feature => feature.ScreenLock),
};
