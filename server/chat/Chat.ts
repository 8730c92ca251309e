import type { Connections } from './connections/Connections';
import type { Uploads } from './messages/uploads';
import type { ChatState } from './records';

/** What every operation of the chat service works on. */
export interface Chat {
  readonly state: ChatState;
  readonly connections: Connections;
  readonly uploads: Uploads;
  /** Rises with every call, since clients order messages by their dates. */
  now(): string;
}

export function risingClock(): () => string {
  let last = 0;
  return () => {
    last = Math.max(Date.now(), last + 1);
    return new Date(last).toISOString();
  };
}
