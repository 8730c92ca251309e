import { randomUUID } from 'node:crypto';
import type { WebSocket } from 'ws';

export interface Connection {
  readonly id: string;
  readonly userId: string;
  readonly socket: WebSocket;
  /** The channels whose every event it hears. */
  readonly watched: Set<string>;
  wantsPresence: boolean;
}

export const send = ({ socket }: Connection, event: object) => {
  if (socket.readyState === socket.OPEN) socket.send(JSON.stringify(event));
};

/** The open sockets. Someone may have several, and watches belong to a socket, not to a person. */
export class Connections {
  private readonly open = new Map<string, Connection>();

  add(socket: WebSocket, userId: string): Connection {
    const connection = {
      id: randomUUID(),
      userId,
      socket,
      watched: new Set<string>(),
      wantsPresence: false,
    };
    this.open.set(connection.id, connection);
    return connection;
  }

  remove = ({ id }: Connection) => this.open.delete(id);

  find = (id: string | null | undefined) => (id ? this.open.get(id) : undefined);

  all = () => [...this.open.values()];

  of = (userId: string) => this.all().filter(connection => connection.userId === userId);

  watching = (cid: string) => this.all().filter(({ watched }) => watched.has(cid));

  /** Who watches the channel, each named once. */
  watchersOf = (cid: string) => [...new Set(this.watching(cid).map(({ userId }) => userId))];
}
