import type { ScreenNavigation } from '@/navigation/routes';

/** Each call that would have opened a screen: the helper's name, followed by its arguments. */
export const opened: unknown[][] = [];

const navigation = new Proxy({} as ScreenNavigation, {
  get:
    (_, name) =>
    (...inputs: unknown[]) =>
      void opened.push([name, ...inputs]),
});

/** Replaces `@/navigation/routes` in tests without a navigator. */
export const useScreenNavigation = () => navigation;
