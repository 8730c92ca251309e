import { createServer } from 'node:net';

/** Listens as widely as any program would, so that it meets whoever has the port. */
const isFree = (port: number) =>
  new Promise<boolean>(resolve => {
    const server = createServer()
      .once('error', () => resolve(false))
      .listen(port, () => server.close(() => resolve(true)));
  });

/** Says which setting moves a port that another program has. */
export async function takenPort(ports: Record<string, number>): Promise<string | undefined> {
  for (const [setting, port] of Object.entries(ports)) {
    if (!(await isFree(port)))
      return `Port ${port} is taken. Stop the program that uses it or choose another port: ${setting}=${port + 1} npm start`;
  }
  return undefined;
}
