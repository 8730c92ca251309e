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
  /** The number of the app's entries below this one. */
  place: number;
}

const toEntry = (state: unknown): Entry => ({ place: 0, ...(state as object | null) });

/** The entry that belongs to what the app shows. */
let current = toEntry(history.state);
let address = window.location.href;
const handlers = new Set<() => void>();
/** While the page returns to the current entry, the direction in which the user has left it. */
let leftBy: 'back' | 'forward' | undefined;
/** Whether the browser has yet to make the navigator's last step. An entry added before would break that step. */
let isStepping = false;

/** From the first entry, going back would leave the page, so a second one is added while there are handlers. */
function addSecondEntry() {
  if (handlers.size > 0 && current.place === 0 && !isStepping) history.pushState(history.state, '');
}

function onPopState(event: PopStateEvent) {
  isStepping = false;
  const entry = toEntry(event.state);
  const steps = entry.place - current.place;
  if (steps !== 0 && (leftBy || handlers.size > 0)) {
    leftBy ??= steps < 0 ? 'back' : 'forward';
    go(-steps);
  } else if (leftBy) {
    if (leftBy === 'back') [...handlers].at(-1)?.();
    leftBy = undefined;
  } else {
    const isSameScreen =
      steps !== 0 && (entry.id === current.id || window.location.href === address);
    current = entry;
    address = window.location.href;
    addSecondEntry();
    if (!isSameScreen) return;
    // The user goes back from a screen with two entries: the first one, or one that was returned to after a reload.
    if (steps < 0) go(steps);
  }
  event.stopImmediatePropagation();
}

/**
 * Call it before the navigator adds its listener, as the navigator would treat every step as its own. `describe` returns
 * what else each entry keeps.
 */
export function watchHistory(describe: () => object) {
  window.addEventListener('popstate', onPopState);
  history.pushState = (state: object, ...rest) => {
    current = { ...state, ...describe(), place: current.place + 1 };
    push(current, ...rest);
    address = window.location.href;
  };
  history.replaceState = (state: object, ...rest) => {
    current = { ...state, ...describe(), place: current.place };
    replace(current, ...rest);
    address = window.location.href;
  };
  // The navigator's own steps, after it has closed a screen.
  history.go = (steps = 0) => {
    current = { ...current, place: current.place + steps };
    isStepping = true;
    go(steps);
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
