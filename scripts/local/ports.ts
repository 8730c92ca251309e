import { createServer } from 'node:net';

const canListen = (port: number, host?: string) =>
  new Promise<boolean>(resolve => {
    const server = createServer()
      .once('error', () => resolve(false))
      .listen(port, host, () => server.close(() => resolve(true)));
  });

/** Checks both, as some systems let one program use a port on all interfaces and another one on loopback. */
const isFree = async (port: number) => (await canListen(port)) && canListen(port, '127.0.0.1');

async function freePortAfter(port: number, ours: number[]): Promise<number> {
  const next = port + 1;
  return !ours.includes(next) && (await isFree(next)) ? next : freePortAfter(next, ours);
}

/** The message that a port is taken, with the setting that changes it; undefined if all are free. */
export async function takenPort(ports: Record<string, number>): Promise<string | undefined> {
  for (const [setting, port] of Object.entries(ports)) {
    if (await isFree(port)) continue;
    const free = await freePortAfter(port, Object.values(ports));
    return `Port ${port} is taken. Stop the program that uses it or choose another port: ${setting}=${free} npm start`;
  }
  return undefined;
}
