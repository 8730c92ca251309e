const { setTimeout } = globalThis;
const started = new Set<NodeJS.Timeout>();

// Libraries leave timers behind that nobody waits for; they mustn't keep the tests from ending.
globalThis.setTimeout = Object.assign((...inputs: Parameters<typeof setTimeout>) => {
  const timer = setTimeout(...inputs);
  started.add(timer);
  return timer;
}, setTimeout);

afterAll(() => started.forEach(timer => timer.unref?.()));
