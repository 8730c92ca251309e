import type { Page } from 'playwright-core';

import { control } from './control';

const SHIFT = 'clock-shift';
const moved = new WeakSet<Page>();

/** Runs in the page, before the app does. */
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

/** Opens the app anew at an hour of a later day: today is 0. The service's clock moves along. */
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
