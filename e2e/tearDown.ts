import { forgetAddresses } from './addresses';

const closers: (() => Promise<unknown>)[] = [];

/** Closes what a set-up has started when all flows have ended. */
export const closeAtEnd = (close: () => Promise<unknown>) => void closers.push(close);

/** In watch mode, the next run starts in the same process. It needs new services. */
export default async function tearDown() {
  forgetAddresses();
  await Promise.all(closers.splice(0).map(close => close()));
}
