import { useEffect, useRef } from 'react';

import { useEffectEvent } from '@/lib/hooks';

/**
 * Pages inside a screen get their own entries in the browser's history, on top of the screen's entry. They
 * have the same id as that entry, so that the navigator doesn't see a change of screens.
 */
const { history } = window;
const go = history.go.bind(history);

let entries = 0;
let screen: unknown;
let onBack: (() => void) | undefined;
/** The number of steps made by this file, which must be hidden from other listeners. */
let ownSteps = 0;

const idOf = (state: unknown) => (state as { id?: unknown } | null)?.id;
const pageOf = (state: unknown) => (state as { page?: number } | null)?.page ?? 0;
const isHere = () => entries > 0 && idOf(history.state) === screen;

function drop(count: number) {
  entries -= count;
  ownSteps += 1;
  go(-count);
}

function onPopState(event: PopStateEvent) {
  const { state } = event;
  if (ownSteps > 0) {
    ownSteps -= 1;
  } else if (entries > 0 && idOf(state) === screen && pageOf(state) < entries) {
    entries = pageOf(state);
    onBack?.();
  } else if (!entries && pageOf(state) > 0) {
    // The user went forward to a page that no longer exists.
    ownSteps += 1;
    go(-1);
  } else return;
  event.stopImmediatePropagation();
}

export const pageEntries = {
  /** Call it before the navigator adds its listener, as the navigator would treat every step as its own. */
  listen() {
    window.addEventListener('popstate', onPopState);
    // Leaving the screen also leaves the entries of its pages.
    history.go = (steps = 0) => go(steps < 0 && isHere() ? steps - entries : steps);
  },
  keep(depth: number, back = onBack) {
    onBack = back;
    if (depth < entries) return drop(entries - depth);
    if (!entries) screen = idOf(history.state);
    while (entries < depth) {
      entries += 1;
      history.pushState({ ...(history.state as object), page: entries }, '');
    }
  },
  leave() {
    if (isHere()) drop(entries);
    entries = 0;
  },
};

/** The browser's back button goes to the previous page. `depth` is the number of pages one can go back. */
export function useBackButton(depth: number, goBack?: () => void) {
  const hasEntries = useRef(false);
  const latest = useRef(depth);
  const back = useEffectEvent(() => {
    goBack?.();
    // A page that is busy doesn't go back. Then the history entry that the press used up is needed again.
    setTimeout(() => pageEntries.keep(latest.current), 100);
  });
  useEffect(() => {
    latest.current = depth;
    if (depth > 0 || hasEntries.current) pageEntries.keep(depth, back);
    hasEntries.current = depth > 0;
  }, [depth]);
  useEffect(
    () => () => {
      latest.current = 0;
      if (hasEntries.current) pageEntries.leave();
    },
    [],
  );
}
