import type { ChatLists } from './chatLists';
import type { Connections } from './connections/Connections';
import type { Uploads } from './messages/uploads';
import type { ChatState } from './records';

/** What every operation of the chat service works on. */
export interface Chat {
  /** Changed in place, and stored before the caller gets the answer. */
  readonly state: ChatState;
  readonly lists: ChatLists;
  readonly connections: Connections;
  readonly uploads: Uploads;
  /** Rises with every call, since clients order messages by their dates. */
  now(): string;
  /** Runs work once the change is stored, such as sending events about it. */
  afterChange(work: () => void): void;
}

export function risingClock(): () => string {
  let last = 0;
  return () => {
    last = Math.max(Date.now(), last + 1);
    return new Date(last).toISOString();
  };
}
