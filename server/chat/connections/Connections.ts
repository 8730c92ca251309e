import { randomUUID } from 'node:crypto';
import type { WebSocket } from 'ws';

export interface Connection {
  readonly id: string;
  readonly userId: string;
  readonly socket: WebSocket;
  /** The channels whose events it receives. */
  readonly watched: Set<string>;
  wantsPresence: boolean;
}

export const send = ({ socket }: Connection, event: object) => {
  if (socket.readyState === socket.OPEN) socket.send(JSON.stringify(event));
};

/** The open sockets. A person may have several, and watches belong to a socket, not to a person. */
export class Connections {
  private readonly open = new Map<string, Connection>();
  private readonly byPerson = new Map<string, Connection[]>();

  add(socket: WebSocket, userId: string): Connection {
    const connection = {
      id: randomUUID(),
      userId,
      socket,
      watched: new Set<string>(),
      wantsPresence: false,
    };
    this.open.set(connection.id, connection);
    this.byPerson.set(userId, [...this.of(userId), connection]);
    return connection;
  }

  remove = ({ id, userId }: Connection) => {
    this.open.delete(id);
    const others = this.of(userId).filter(other => other.id !== id);
    if (others.length) this.byPerson.set(userId, others);
    else this.byPerson.delete(userId);
  };

  find = (id: string | null | undefined) => (id ? this.open.get(id) : undefined);

  all = () => [...this.open.values()];

  of = (userId: string) => this.byPerson.get(userId) ?? [];

  isOnline = (userId: string) => this.byPerson.has(userId);
}
