import { readSecrets } from './secrets';
import { settings } from './settings';
import { startService } from './startService';

/** Runs the REST service alone, for as long as nobody stops it. */
async function main() {
  const { servicePort, controlPort, accountsUrl, chatUrl, chatApiKey, stateDir } = settings;
  const service = await startService({
    port: servicePort,
    controlPort,
    stateDir,
    accountsUrl,
    chat: chatUrl
      ? { url: chatUrl, apiKey: chatApiKey, secret: readSecrets(stateDir).chat }
      : undefined,
  });
  process.once('exit', service.flush);
  process.once('SIGINT', () => process.exit(0));
  process.once('SIGTERM', () => process.exit(0));
  console.log(`The REST service answers at ${service.apiUrl}`);
}

main().catch((failure: NodeJS.ErrnoException) => {
  console.error(
    failure.code === 'EADDRINUSE'
      ? `A port is taken. Stop what uses it or set SERVICE_PORT and SERVICE_CONTROL_PORT (${failure.message}).`
      : failure.message,
  );
  process.exit(1);
});
