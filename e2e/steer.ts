import type { Page } from 'playwright-core';

/** What the app's stand-ins for outside services can be made to do, by the name of the service. */
interface Steered {
  localServices: Record<string, Record<string, (...inputs: unknown[]) => void>>;
}

/** Makes something happen to the app that comes from outside, such as a push. */
export const steer = (page: Page, service: string, operation: string, ...inputs: unknown[]) =>
  page.evaluate(
    ([name, act, given]) => {
      (globalThis as unknown as Steered).localServices[name]![act]!(...given);
    },
    [service, operation, inputs] as const,
  );
