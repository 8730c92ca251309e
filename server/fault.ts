import { parseArgs } from 'node:util';

import { settings } from './settings';

const HELP = `Makes the local service fail, by path and for a number of times:

  npx tsx server/fault.ts /questions --status 503 --times 2
  npx tsx server/fault.ts /pairing --method POST --lose-reply
  npx tsx server/fault.ts '/profile/code/{code}' --delay 5000
  npx tsx server/fault.ts '*' --cut --user ann@example.com
  npx tsx server/fault.ts '*' --status 401            the identity token has expired
  npx tsx server/fault.ts --revoke ann@example.com    ends every session of an account
  npx tsx server/fault.ts --restore ann@example.com   lets the account log in again
  npx tsx server/fault.ts --day 3                     three days ahead; 0 is today again
  npx tsx server/fault.ts --clear                     nothing fails any more`;

const readArguments = () =>
  parseArgs({
    allowPositionals: true,
    options: {
      status: { type: 'string' },
      times: { type: 'string' },
      method: { type: 'string' },
      delay: { type: 'string' },
      user: { type: 'string' },
      cut: { type: 'boolean' },
      'lose-reply': { type: 'boolean' },
      revoke: { type: 'string' },
      restore: { type: 'string' },
      day: { type: 'string' },
      clear: { type: 'boolean' },
    },
  });

const number = (text: string | undefined) => (text === undefined ? undefined : Number(text));

function toRequest(): [method: string, path: string, body?: object] | undefined {
  const { values, positionals } = readArguments();
  const { user, day } = values;
  const [path] = positionals;
  if (values.clear) return ['DELETE', '/faults'];
  if (day !== undefined) return ['PUT', '/clock', { days: Number(day), user }];
  if (values.revoke) return ['PUT', '/account', { user: values.revoke, disabled: true }];
  if (values.restore) return ['PUT', '/account', { user: values.restore, disabled: false }];
  if (!path) return undefined;
  const fault = {
    path,
    user,
    method: values.method,
    status: number(values.status),
    times: number(values.times),
    delayMs: number(values.delay),
    cut: values.cut,
    loseReply: values['lose-reply'],
  };
  return ['POST', '/faults', fault];
}

async function main() {
  const request = toRequest();
  if (!request) return HELP;
  const [method, path, body] = request;
  const url = `http://127.0.0.1:${settings.controlPort}${path}`;
  const answer = await fetch(url, {
    method,
    headers: { 'content-type': 'application/json' },
    body: body && JSON.stringify(body),
  }).catch(() => undefined);
  if (!answer)
    throw new Error(
      `No local service answers at port ${settings.controlPort}. Run npm start, or set SERVICE_CONTROL_PORT as you did there.`,
    );
  const { message } = (await answer.json()) as { message?: string };
  if (!answer.ok) throw new Error(message);
  return 'Done.';
}

main().then(console.log, ({ message }: Error) => {
  console.error(message);
  process.exitCode = 1;
});
