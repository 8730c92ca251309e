import {
  appendFileSync,
  chmodSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { sharePorts } from './sharePorts';

const folder = mkdtempSync(join(tmpdir(), 'adb-'));
afterAll(() => rmSync(folder, { recursive: true }));

const within = (name: string) => join(folder, name);
const call = (phone: string, port: number) => `-s ${phone} reverse tcp:${port} tcp:${port}`;

async function callsOnceThereAre(count: number) {
  for (;;) {
    const calls = readFileSync(within('calls'), 'utf8').split('\n').slice(0, -1);
    if (calls.length >= count) return calls;
    await new Promise(resolve => setTimeout(resolve, 20));
  }
}

test('phones can reach the ports, even if they are plugged in later', async () => {
  writeFileSync(within('calls'), '');
  writeFileSync(within('phones'), 'List of devices attached\nANN\tdevice\nEVE\tunauthorized\n');
  writeFileSync(
    within('adb'),
    `#!/bin/sh
cd ${folder}
case $1 in
  track-devices) exec tail -n +1 -f phones ;;
  devices) cat phones ;;
  *) echo "$@" >>calls ;;
esac`,
  );
  chmodSync(within('adb'), 0o755);

  const stop = sharePorts([8081, 8080], within('adb'));
  const forAnn = [call('ANN', 8081), call('ANN', 8080)];
  expect(await callsOnceThereAre(2)).toEqual(forAnn);
  appendFileSync(within('phones'), 'BEN\tdevice\n');
  expect(await callsOnceThereAre(6)).toEqual([
    ...forAnn,
    ...forAnn,
    call('BEN', 8081),
    call('BEN', 8080),
  ]);
  stop();
});
