import type { Page } from 'playwright-core';

import type { FaultInput } from '../server/faults/faults';
import { readAddresses } from './addresses';

/** Functions by which tests control the app's local services, by the service's name. */
interface Steered {
  localServices: Record<string, Record<string, (...inputs: unknown[]) => void>>;
}

/** Triggers an event from outside the app, such as a push. */
export const steer = (page: Page, service: string, operation: string, ...inputs: unknown[]) =>
  page.evaluate(
    ([name, act, given]) => {
      (globalThis as unknown as Steered).localServices[name]![act]!(...given);
    },
    [service, operation, inputs] as const,
  );

/** Sends a command to the service's control port, as `server/fault.ts` does by hand. */
export const control = (method: string, path: string, body: object) =>
  fetch(`${readAddresses().control}${path}`, {
    method,
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });

/** Makes the next matching request fail. */
export const failNext = (fault: FaultInput) => control('POST', '/faults', fault);

const SHIFT = 'clock-shift';
const moved = new WeakSet<Page>();

/** Runs in the page before the app: moves the page's clock by the stored shift. */
function shiftDate(name: string) {
  const shift = Number(localStorage.getItem(name));
  const Real = Date;
  const now = () => Real.now() + shift;
  globalThis.Date = new Proxy(Real, {
    construct: (_, given: []) => (given.length ? new Real(...given) : new Real(now())),
    get: (_, key) => (key === 'now' ? now : Reflect.get(Real, key)),
  });
  Object.assign(globalThis, { RealDate: Real });
}

/** Reopens the app at an hour of a later day, 0 being today. The service's clock moves with it. */
export async function wakeAt(
  { page, email }: { page: Page; email: string },
  day: number,
  hour: number,
) {
  const shift = await page.evaluate(
    ([days, hours]) => {
      const { RealDate = Date } = globalThis as { RealDate?: typeof Date };
      const today = new RealDate();
      const target = new Date(
        today.getFullYear(),
        today.getMonth(),
        today.getDate() + days,
        0,
        60 * hours,
      );
      return target.getTime() - today.getTime();
    },
    [day, hour] as const,
  );
  const { ok } = await control('PUT', '/clock', { days: shift / 86_400_000, user: email });
  expect(ok).toBe(true);

  if (!moved.has(page)) await page.addInitScript(shiftDate, SHIFT);
  moved.add(page);
  await page.evaluate(([name, value]) => localStorage.setItem(name, value), [
    SHIFT,
    String(shift),
  ] as const);
  await page.goto('/');
}

/** Simulates that the user switches to another window and back. */
export async function returnTo(page: Page) {
  for (const event of ['blur', 'focus'])
    await page.evaluate(name => void window.dispatchEvent(new Event(name)), event);
}

/**
 * Covers the lower part of the page, as the keyboard does in older versions of Safari. Only the visual viewport knows of
 * it, and `isReported` says whether it tells the page. With 0, the keyboard closes. The scale is that of a page in
 * Safari's own zoom.
 */
export const coverPage = (page: Page, height: number, isReported = true) =>
  page.evaluate(
    async ([covered, hasEvent]) => {
      const value = window.innerHeight - covered;
      Object.defineProperty(visualViewport, 'height', { value, configurable: true });
      Object.defineProperty(visualViewport, 'scale', { value: 0.99999998, configurable: true });
      if (!hasEvent) return;
      visualViewport!.dispatchEvent(new Event('resize'));
      for (let frame = 0; frame < 3; frame += 1) await new Promise(requestAnimationFrame);
    },
    [height, isReported] as const,
  );

/** The app writes replies to the device a moment after it shows them. A reload before that would lose them. */
export const waitUntilStored = (page: Page) => page.waitForTimeout(1000);
