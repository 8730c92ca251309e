import { execFile, spawn, type ChildProcess } from 'node:child_process';
import { promisify } from 'node:util';

const RETRY_MS = 2_000;

const run = promisify(execFile);

async function shareWithAll(ports: number[], adb: string) {
  const { stdout } = await run(adb, ['devices']);
  for (const [, phone] of stdout.matchAll(/^(\S+)\tdevice$/gm))
    for (const port of ports)
      await run(adb, ['-s', phone!, 'reverse', `tcp:${port}`, `tcp:${port}`]);
}

/**
 * Lets Android phones on a cable reach these ports of this machine as `localhost`, also phones that are plugged in
 * later. Does nothing on machines without Android's tools. Returns a function that ends it.
 */
export function sharePorts(ports: number[], adb = 'adb') {
  let tracker: ChildProcess;
  const track = () => {
    tracker = spawn(adb, ['track-devices'], { stdio: ['ignore', 'pipe', 'ignore'] })
      .on('error', () => undefined)
      // The server of Android's tools was restarted.
      .on('exit', () => setTimeout(track, RETRY_MS).unref());
    // It prints something whenever a phone comes or goes.
    tracker.stdout!.on('data', () => shareWithAll(ports, adb).catch(() => undefined));
  };
  track();
  return () => tracker.removeAllListeners('exit').kill();
}
