const closers: (() => Promise<unknown>)[] = [];

/** Closes what a set-up has started when all flows have ended. */
export const closeAtEnd = (close: () => Promise<unknown>) => void closers.push(close);

export default async function tearDown() {
  await Promise.all(closers.map(close => close()));
}
