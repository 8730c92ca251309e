import { useOnce, useOnChange } from '@/core/hooks';

import { analytics, type Analytics } from './Analytics';

export const useAnalytics = (): Analytics => analytics;

export const useTrackOpen = (name: string, properties?: object): void =>
  useOnce(() => void analytics.track(name, properties));

/** Once the data is there, and again whenever other data comes. */
export const useTrackOpenOnData = (name: string, data: object | null | undefined): void =>
  useOnChange(data, current => void (current && analytics.track(name, current)), true);

export const useTrackScreenView = (
  name: string,
  properties?: Parameters<Analytics['screenView']>[1],
): void => useOnce(() => void analytics.screenView(name, properties));

/** Asks for the event when the component goes away; the function of the first render answers. */
export const useTrackClose = (
  makeEvent: () => { name: string; event?: object } | null | undefined,
): void =>
  useOnce(() => () => {
    const closing = makeEvent();
    if (closing) analytics.track(closing.name, closing.event);
  });

export const useTrackOnVisible = (visible: boolean | undefined, name: string): void =>
  useOnChange(visible, isVisible => void (isVisible && analytics.screenView(name)), true);
