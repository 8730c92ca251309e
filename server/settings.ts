import { join } from 'node:path';

const { env } = process;

/** Where the local services are found, unless the environment says otherwise. */
export const settings = {
  /** The development build of the app looks for the REST service here. */
  servicePort: Number(env.SERVICE_PORT ?? 8080),
  controlPort: Number(env.SERVICE_CONTROL_PORT ?? 8090),
  accountsPort: Number(env.ACCOUNTS_PORT ?? 9099),
  chatPort: Number(env.CHAT_PORT ?? 8810),
  chatApiKey: env.EXPO_PUBLIC_STREAM_API_KEY ?? 'local',
  stateDir: env.STATE_DIR ?? join('.local', 'state'),
};
