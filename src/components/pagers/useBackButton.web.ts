import { useEffect, useRef } from 'react';

import { useEffectEvent } from '@/lib/hooks';

/**
 * Pages inside a screen get their own entries in the browser's history, on top of the screen's entry. They
 * have the same id as that entry, so that the navigator doesn't see a change of screens.
 */
const { history } = window;
const go = history.go.bind(history);

interface Pages {
  /** How many pages have an entry. */
  count: number;
  /** How many pages one can go back. */
  depth: { current: number };
  onBack: () => void;
}

/** Under the ids of the screens, as one with pages may open another. */
const screens = new Map<unknown, Pages>();
/** The number of steps made by this file, which must be hidden from other listeners. */
let ownSteps = 0;

const idOf = (state: unknown) => (state as { id?: unknown } | null)?.id;
const pageOf = (state: unknown) => (state as { page?: number } | null)?.page ?? 0;
const currentId = () => idOf(history.state);

function step(count: number) {
  ownSteps += 1;
  go(count);
}

function onPopState(event: PopStateEvent) {
  const page = pageOf(event.state);
  const pages = screens.get(idOf(event.state));
  const count = pages?.count ?? 0;
  if (ownSteps > 0) {
    ownSteps -= 1;
  } else if (pages && page < count) {
    pages.count = page;
    pages.onBack();
    // A page that is busy doesn't go back. Then the entry that the press used up is needed again.
    setTimeout(() => {
      if (screens.get(currentId()) === pages) pageEntries.keep(pages.depth, pages.onBack);
    }, 100);
  } else if (page > count) {
    // The user went forward to a page that no longer exists.
    step(count - page);
  } else return;
  event.stopImmediatePropagation();
}

export const pageEntries = {
  /** Call it before the navigator adds its listener, as the navigator would treat every step as its own. */
  listen() {
    window.addEventListener('popstate', onPopState);
    // Leaving the screen also leaves the entries of its pages.
    history.go = (steps = 0) =>
      go(steps < 0 ? steps - (screens.get(currentId())?.count ?? 0) : steps);
    // The navigator updates the entry on which it returns to a screen. That must stay the entry of a page.
    const replace = history.replaceState.bind(history);
    history.replaceState = (state: object, ...rest) =>
      replace({ ...state, page: pageOf(history.state) }, ...rest);
  },
  /** Gives the current screen as many entries as it has pages to go back to. Returns the screen's id. */
  keep(depth: Pages['depth'], onBack: () => void) {
    const id = currentId();
    const count = screens.get(id)?.count ?? 0;
    screens.set(id, { count: depth.current, depth, onBack });
    if (depth.current < count) step(depth.current - count);
    for (let page = count + 1; page <= depth.current; page += 1) {
      history.pushState({ ...(history.state as object), page }, '');
    }
    return id;
  },
  leave(id: unknown) {
    const count = screens.get(id)?.count ?? 0;
    screens.delete(id);
    if (count > 0 && id === currentId()) step(-count);
  },
};

/** The browser's back button goes to the previous page. `depth` is the number of pages one can go back. */
export function useBackButton(depth: number, goBack?: () => void) {
  const screen = useRef<unknown>(undefined);
  const latest = useRef(depth);
  const back = useEffectEvent(() => goBack?.());
  useEffect(() => {
    latest.current = depth;
    const hasEntries = screen.current !== undefined;
    // Entries below another screen can't be changed.
    if (hasEntries ? screen.current === currentId() : depth > 0)
      screen.current = pageEntries.keep(latest, back);
    if (depth === 0) screen.current = undefined;
  }, [depth]);
  useEffect(
    () => () => {
      if (screen.current !== undefined) pageEntries.leave(screen.current);
    },
    [],
  );
}
