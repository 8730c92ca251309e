let last: Promise<unknown> = Promise.resolve();
let awaited: Promise<unknown> = Promise.resolve();

/**
 * Loads code ahead of its first use: after everything that was passed here before. If it came all at once, it
 * would take the whole of a slow line from what the user opens meanwhile.
 */
export function loadInTurn<Code>(load: () => Promise<Code>): Promise<Code> {
  const code = last.then(() => awaited).then(load);
  last = code.catch(() => undefined);
  return code;
}

/** Loads code or data that the user waits for. Whatever comes in turn and hasn't begun waits for it, too. */
export function loadAtOnce<Loaded>(load: () => Promise<Loaded>): Promise<Loaded> {
  const loaded = load();
  awaited = Promise.allSettled([awaited, loaded]);
  return loaded;
}
