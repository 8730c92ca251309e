import { dev } from '@/lib/config';

const localServices: Record<string, object> = {};

// For the developer tools and tests that drive a browser; a build for users has no such handle.
if (dev()) Object.assign(globalThis, { localServices });

/** What a stand-in can be made to do from outside, as `localServices.pushMessaging.open({ … })`. */
export const controls = <Controls extends object>(service: string, actions: Controls): Controls => {
  localServices[service] = actions;
  return actions;
};
