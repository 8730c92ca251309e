const { setTimeout } = globalThis;
const started = new Set<NodeJS.Timeout>();
let isOver = false;

// Libraries leave timers running, some of which start the next one. They mustn't keep the tests from ending.
globalThis.setTimeout = Object.assign((...inputs: Parameters<typeof setTimeout>) => {
  const timer = setTimeout(...inputs);
  if (isOver) timer.unref?.();
  else started.add(timer);
  return timer;
}, setTimeout);

afterAll(() => {
  isOver = true;
  started.forEach(timer => timer.unref?.());
});
