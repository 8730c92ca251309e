import { rmSync, watch } from 'node:fs';

import { SAMPLE_PASSWORD, SAMPLES } from '../server/sampleAccounts';
import { settings } from '../server/settings';
import { adviseOnPorts } from './local/ports';
import { RestartableProcess } from './local/RestartableProcess';
import { sharePorts } from './local/sharePorts';

/** Requests the app's script as a browser would, so that it is already bundled when someone opens the app. */
async function loadApp(address: string): Promise<void> {
  const [, script] = /<script src="([^"]+)"/.exec(await readWhenReady(address)) ?? [];
  if (!script) throw new Error(`${address} doesn't carry the app`);
  const bundle = await fetch(new URL(script, address));
  if (!bundle.ok) throw new Error(messageIn(await bundle.text()));
  await bundle.arrayBuffer();
}

async function readWhenReady(address: string): Promise<string> {
  for (;;) {
    const page = await fetch(address).catch(() => undefined);
    if (page?.ok) return page.text();
    await new Promise(resolve => setTimeout(resolve, 100));
  }
}

const messageIn = (failure: string): string => {
  try {
    return (JSON.parse(failure) as { message: string }).message;
  } catch {
    return failure;
  }
};

const startedAt = Date.now();
const appPort = Number(process.env.APP_PORT ?? 8081);
const print = (text: string) => process.stdout.write(text.endsWith('\n') ? text : `${text}\n`);

/** Output of the app's server during its start, which is printed only if the start fails. */
let startOutput: string | undefined = '';
const onAppOutput = (text: string) => {
  if (startOutput === undefined) print(text);
  else startOutput += text;
};

const services = new RestartableProcess(['--import', 'tsx', 'server/main.ts'], {
  onOutput: print,
  onCrash: wasReady => {
    print(
      `The local services ended. They start again ${wasReady ? 'now' : 'when you change their code'}.`,
    );
    if (wasReady) services.start();
  },
});

const app = new RestartableProcess(
  [require.resolve('expo/bin/cli'), 'start', '--offline', '--port', `${appPort}`],
  {
    env: {
      // With `CI` set, the bundler wouldn't watch for changes.
      CI: undefined,
      EXPO_NO_TELEMETRY: '1',
      EXPO_PUBLIC_LOCAL_SERVICE_PORT: `${settings.servicePort}`,
      EXPO_PUBLIC_LOCAL_ACCOUNTS_PORT: `${settings.accountsPort}`,
      EXPO_PUBLIC_LOCAL_CHAT_PORT: `${settings.chatPort}`,
    },
    onOutput: onAppOutput,
    onCrash: () => {
      print(`${startOutput ?? ''}\nThe app's server ended. Start again: npm start`);
      // Also stops the services, which would otherwise keep their ports.
      void end(1);
    },
  },
);

function restartServicesOnChange() {
  let timer: NodeJS.Timeout | undefined;
  for (const folder of ['server', 'contract'])
    watch(folder, { recursive: true }, () => {
      clearTimeout(timer);
      timer = setTimeout(() => void services.restart(), 200);
    });
}

async function end(exitCode = 0) {
  await Promise.all([services.stop(), app.stop()]);
  process.exit(exitCode);
}

/**
 * When npm is killed, this process gets no signal: the shell between the two ends
 * silently. So watch the parent's id.
 */
function endWithNpm() {
  const starter = process.ppid;
  setInterval(() => {
    if (process.ppid !== starter) void end();
  }, 500).unref();
}

async function start() {
  const advice = await adviseOnPorts({
    APP_PORT: appPort,
    SERVICE_PORT: settings.servicePort,
    SERVICE_CONTROL_PORT: settings.controlPort,
    ACCOUNTS_PORT: settings.accountsPort,
    CHAT_PORT: settings.chatPort,
  });
  if (advice) {
    print(advice);
    process.exit(1);
  }
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.once(signal, () => void end());
  endWithNpm();

  const isReset = process.argv.includes('--reset');
  if (isReset) rmSync(settings.stateDir, { recursive: true, force: true });
  print('Starting…');
  app.start();
  services.start();
  restartServicesOnChange();
  const { servicePort, accountsPort, chatPort } = settings;
  process.once('exit', sharePorts([appPort, servicePort, accountsPort, chatPort]));
  const failure = await Promise.all([loadApp(`http://localhost:${appPort}`), services.ready]).then(
    () => '',
    (error: Error) => `\nThe app has an error:\n${error.message}\n`,
  );
  startOutput = undefined;
  print(`
Ready after ${Math.round((Date.now() - startedAt) / 1000)} seconds. Open the app twice, once for each partner:

  http://localhost:${appPort}
  http://127.0.0.1:${appPort}

Log in as ${SAMPLES.map(({ email }) => email).join(' or ')} with the password ${SAMPLE_PASSWORD}.
${isReset ? 'Browsers remember who was logged in: clear their site data, or use private windows.\n' : ''}Ctrl-C ends everything.
${failure}`);
}

void start();
