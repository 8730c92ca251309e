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

/** What to do about ports that are taken, in one message; undefined if all are free. */
export async function adviseOnPorts(ports: Record<string, number>): Promise<string | undefined> {
  const ours = Object.values(ports);
  const taken: number[] = [];
  const others: string[] = [];
  for (const [setting, port] of Object.entries(ports)) {
    if (await isFree(port)) continue;
    const free = await freePortAfter(port, ours);
    ours.push(free);
    taken.push(port);
    others.push(`${setting}=${free}`);
  }
  if (!taken.length) return undefined;
  const start = `${others.join(' ')} npm start`;
  return taken.length === Object.keys(ports).length
    ? `All ports are taken, so the app seems to run already: http://localhost:${taken[0]}\nTo start another copy, choose other ports: ${start}`
    : `Taken ports: ${taken.join(', ')}. Stop the programs that use them, or choose others: ${start}`;
}
