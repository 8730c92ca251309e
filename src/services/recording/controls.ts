import { isSteerable } from '@/lib/config';

const localServices: Record<string, object> = {};

// For the developer tools and tests that drive a browser.
if (isSteerable) Object.assign(globalThis, { localServices });

/** What a stand-in can be made to do from outside, as `localServices.pushMessaging.open({ … })`. */
export const controls = <Controls extends object>(service: string, actions: Controls): Controls => {
  localServices[service] = actions;
  return actions;
};
