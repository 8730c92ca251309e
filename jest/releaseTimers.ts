const { setTimeout } = globalThis;
const started = new Set<NodeJS.Timeout>();

// Libraries leave timers running; they mustn't keep the tests from ending.
globalThis.setTimeout = Object.assign((...inputs: Parameters<typeof setTimeout>) => {
  const timer = setTimeout(...inputs);
  started.add(timer);
  return timer;
}, setTimeout);

afterAll(() => started.forEach(timer => timer.unref?.()));
