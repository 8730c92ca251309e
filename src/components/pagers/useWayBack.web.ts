import { useEffect, useRef } from 'react';

import { useEffectEvent } from '@/lib/hooks';

/**
 * Pages inside a screen have entries of their own in the browser's history. They lie above that of the screen, whose
 * id they share, so that the navigator takes them for the screen itself.
 */
const { history } = window;
const go = history.go.bind(history);

let entries = 0;
let screen: unknown;
let onBack: (() => void) | undefined;
/** Steps that were taken here, which other listeners must not see. */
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
    // The way forward to a page that is gone.
    ownSteps += 1;
    go(-1);
  } else return;
  event.stopImmediatePropagation();
}

export const pageEntries = {
  /** Before the navigator, which would take every step for one of its own. */
  listen() {
    window.addEventListener('popstate', onPopState);
    // The screen is left with all of its pages.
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

/** The browser's way back goes one page back while there are pages to go back to: `depth` tells how many. */
export function useWayBack(depth: number, goBack?: () => void) {
  const hasEntries = useRef(false);
  const latest = useRef(depth);
  const back = useEffectEvent(() => {
    goBack?.();
    // A page that is busy stays, and so must the way back from it.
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
