import { buildSettings } from './buildSettings';
import { android, dev } from './platform';

/** The Android emulator reaches the machine it runs on under an address of its own. */
const localRestAddress = () => `http://${android() ? '10.0.2.2' : '127.0.0.1'}:8080/v1`;

const useLocal = dev() && buildSettings.USE_LOCAL === 'true';

export const API_URL: string | undefined = useLocal ? localRestAddress() : buildSettings.GCP_API;

if (dev() && process.env.NODE_ENV !== 'test') {
  const dateTimezoneOffset = new Date().getTimezoneOffset();
  const information = { API_URL, USE_LOCAL: useLocal, dateTimezoneOffset };
  // eslint-disable-next-line no-console -- which server a build talks to is the first thing to check
  console.log(`Debug (dev) information: ${JSON.stringify(information, null, 2)}`);
}
