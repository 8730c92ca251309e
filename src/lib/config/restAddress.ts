import { buildSettings } from './buildSettings';
import { localHost, usesLocalServices } from './localServices';
import { dev } from './platform';

export const API_URL: string | undefined = usesLocalServices
  ? `${localHost()}:${buildSettings.LOCAL_SERVICE_PORT ?? 8080}/v1`
  : buildSettings.GCP_API;

if (dev() && process.env.NODE_ENV !== 'test') {
  const dateTimezoneOffset = new Date().getTimezoneOffset();
  const information = { API_URL, USE_LOCAL: usesLocalServices, dateTimezoneOffset };
  // eslint-disable-next-line no-console -- which server a build talks to is the first thing to check
  console.log(`Debug (dev) information: ${JSON.stringify(information, null, 2)}`);
}
