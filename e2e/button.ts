import type { Page } from 'playwright-core';

/** Buttons of the page that is shown: a pager keeps its neighbours ready. */
export const button = (page: Page, name: string) =>
  page.locator('[role=button]:not([inert] *)').filter({ hasText: new RegExp(`^${name}$`) });
