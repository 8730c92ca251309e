import { Adjust, AdjustConfig, AdjustDeeplink, AdjustEvent } from 'react-native-adjust';

import { ADJUST_TOKEN } from '@/lib/config';

import { type AttributionService, attributionService as standIn } from './attribution.ts';

export { appEvents } from './attribution.ts';

const LONGEST_WAIT_MS = 3000;

const answer = <T>(ask: (reply: (value: T) => void) => void) => new Promise<T>(ask);
const textOf = async (ask: (reply: (text: string | null) => void) => void) =>
  (await answer(ask)) ?? '';

const adjust: AttributionService = {
  start({ appToken, environment, logLevel, onDeferredLink, onAttribution }) {
    const config = new AdjustConfig(appToken, environment);
    config.setLogLevel(
      logLevel === 'verbose' ? AdjustConfig.LogLevelVerbose : AdjustConfig.LogLevelSuppress,
    );
    // The app reads the partner's code from the link instead of opening it.
    config.disableDeferredDeeplinkOpening();
    config.setDeferredDeeplinkCallback(({ deeplink }) =>
      onDeferredLink({ uri: encodeURIComponent(deeplink) }),
    );
    config.setAttributionCallback(attribution => onAttribution({ ...attribution }));
    Adjust.initSdk(config);
  },
  stop: () => Adjust.componentWillUnmount(),
  reportOpenedLink: link => Adjust.processDeeplink(new AdjustDeeplink(link)),
  sendEvent: token => Adjust.trackEvent(new AdjustEvent(token)),
  async getAttribution() {
    const known = await answer<object | null>(reply =>
      Adjust.getAttributionWithTimeout(LONGEST_WAIT_MS, reply),
    );
    return known && { ...known };
  },
  getDeviceId: () => textOf(reply => Adjust.getAdidWithTimeout(LONGEST_WAIT_MS, reply)),
  getGoogleAdvertisingId: () => textOf(Adjust.getGoogleAdId),
  getIdfa: () => textOf(Adjust.getIdfa),
  resetSessionParameters() {
    Adjust.removeGlobalCallbackParameters();
    Adjust.removeGlobalPartnerParameters();
  },
  setPushToken: token => Adjust.setPushToken(token),
};

/** It also forwards installations to the advertising networks, so `appEvents` has no client of its own. */
export const attributionService = ADJUST_TOKEN ? adjust : standIn;
