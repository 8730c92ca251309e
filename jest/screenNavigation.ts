import type { ScreenNavigation } from '@/navigation/routes';

/** Each screen that was to open, as the helper's name and what it was given. */
export const opened: unknown[][] = [];

const navigation = new Proxy({} as ScreenNavigation, {
  get:
    (_, name) =>
    (...inputs: unknown[]) =>
      void opened.push([name, ...inputs]),
});

/** In place of `@/navigation/routes`, where no navigator is there to open anything. */
export const useScreenNavigation = () => navigation;
