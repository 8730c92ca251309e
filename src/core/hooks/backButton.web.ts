/**
 * Browsers always go back, whatever is open on the page. So the page returns to the entry of the browser's history
 * that it was at, and then calls the handler. Opening and closing a dialog adds and removes no entries: browsers
 * remove them late, when the next dialog or screen may be open already, and skip those added without a press.
 */
const { history } = window;
const go = history.go.bind(history);
const push = history.pushState.bind(history);
const replace = history.replaceState.bind(history);

interface Entry {
  /** Given by the navigator, a different one for each of its entries. */
  id?: string;
  /** How many entries of the app are below this one. */
  depth: number;
  /** The uppermost of these. */
  below: { id?: string; address: string }[];
}

/** Browsers don't keep more entries either. Without a limit, each would be larger than the one before. */
const MOST_ENTRIES = 100;

const toEntry = (state: unknown): Entry => ({ depth: 0, below: [], ...(state as object | null) });

/** The entry that belongs to what the app shows. */
let current = toEntry(history.state);
/** The ids of the entries that were added since the page was loaded. The navigator knows the ones below these. */
const added = new Set<string | undefined>();
const handlers = new Set<() => void>();
/** While the page returns to the current entry, the direction in which the user has left it. */
let leftBy: 'back' | 'forward' | undefined;
/** Whether the browser has yet to make the app's last step. An entry added before would break that step. */
let isStepping = false;

/** From the first entry, going back would leave the page, so a second one is added while there are handlers. */
function addSecondEntry() {
  if (handlers.size > 0 && !current.depth && !isStepping) history.pushState(history.state, '');
}

function onPopState(event: PopStateEvent) {
  const entry = toEntry(event.state);
  const steps = isStepping ? 0 : entry.depth - current.depth;
  isStepping = false;
  if (steps !== 0 && (leftBy || handlers.size > 0)) {
    leftBy ??= steps < 0 ? 'back' : 'forward';
    go(-steps);
  } else if (leftBy) {
    if (leftBy === 'back') [...handlers].at(-1)?.();
    leftBy = undefined;
  } else {
    const isSameScreen = steps !== 0 && entry.id === current.id;
    current = entry;
    addSecondEntry();
    if (!isSameScreen) return;
    // The user goes back from the first screen, which has two entries.
    if (steps < 0) go(steps);
  }
  event.stopImmediatePropagation();
}

function step(steps = 0) {
  isStepping = true;
  go(steps);
}

/**
 * After a reload, the navigator doesn't know the entries below. When a screen closes, it would give the current entry
 * the address of the screen below, and going back would then show that screen again. So this function returns to the
 * entry that has the address already, if there is one.
 */
function returnTo(url: string | URL) {
  if (added.has(current.id)) return false;
  const { href, pathname } = new URL(url, window.location.href);
  const { depth, below } = current;
  const index = below.findLastIndex(({ address }) => address === href);
  const steps = index - below.length;
  if (index < 0 || href === window.location.href) return false;
  // The screen hasn't closed if only its parameters change. But another question can be right below a question.
  if (pathname === window.location.pathname && steps < -1) return false;
  step(steps);
  current = { ...current, depth: depth + steps, below: below.slice(0, index) };
  return true;
}

/**
 * When one action closes a screen and opens another, the navigator steps back and overwrites the entry below, although
 * that one's screen is still open. So this function stays at the entry of the closed screen, to be overwritten instead,
 * and only tells the navigator that the step is done. The navigator recognizes entries by their ids.
 */
function stay(idBelow?: string) {
  replace({ ...current, id: idBelow }, '');
  window.dispatchEvent(new PopStateEvent('popstate', { state: history.state }));
  // No two entries may have the same id. Those without one are handled like those from before a reload.
  current = { ...current, id: undefined };
  replace(current, '');
}

interface Screens {
  /** What else each entry keeps. */
  describe: () => object;
  /** Whether the screen with this address is still open, below the one that the app shows now. */
  isBelow: (address: string) => boolean;
}

/** Call it before the navigator adds its listener, as the navigator would treat every step as its own. */
export function watchHistory({ describe, isBelow }: Screens) {
  window.addEventListener('popstate', onPopState);
  history.pushState = (state: object, ...rest) => {
    const { id, depth, below } = current;
    const last = { id, address: window.location.href };
    current = {
      ...state,
      ...describe(),
      depth: depth + 1,
      below: [...below, last].slice(-MOST_ENTRIES),
    };
    added.add(current.id);
    push(current, ...rest);
  };
  history.replaceState = (state: object, unused, url) => {
    if (url && returnTo(url)) return;
    const { depth, below } = current;
    current = { ...state, ...describe(), depth, below };
    replace(current, unused, url);
  };
  // The navigator's own steps, after it has closed a screen.
  history.go = (steps = 0) => {
    const target = current.below[current.below.length + steps];
    if (target && isBelow(target.address)) stay(target.id);
    else step(steps);
  };
}

/**
 * Until the returned function is called, the browser's back button calls `handle` instead of leaving the screen. If
 * there are several, it calls the one that was added last.
 */
export function onBackButton(handle: () => void): () => void {
  handlers.add(handle);
  addSecondEntry();
  return () => void handlers.delete(handle);
}
