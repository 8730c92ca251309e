import { BROWSER_BUILD } from '../scripts/builds';
import { startServices } from '../server/startServices';
import type { Addresses } from './addresses';
import { serveBuild } from './serveBuild';

type ServiceAddresses = Omit<Addresses, 'app'>;

/** Starts new services for one run of the flows. */
export async function startTestServices() {
  const { accounts, chat, service, close } = await startServices();
  return {
    apiUrl: service.apiUrl,
    accounts: accounts.url,
    control: `http://127.0.0.1:${service.controlPort}`,
    chat: chat.url,
    close,
  };
}

/** The settings with which a build uses these services. */
export const settingsFor = ({ apiUrl, accounts, chat }: ServiceAddresses) => ({
  GCP_API: apiUrl,
  GRAPHCMS_URL: new URL('/content', apiUrl).href,
  FIREBASE_API_KEY: 'local',
  FIREBASE_PROJECT_ID: 'demo-twained',
  FIREBASE_EMULATOR_URL: accounts,
  STREAM_API_KEY: 'local',
  STREAM_BASE_URL: chat,
  AMPLITUDE_KEY: 'local',
  AMPLITUDE_EXPERIMENT_IOS_KEY: 'local',
  ATTRIBUTION_LINK_BASE: 'https://links.twained.example',
  IS_STEERABLE: 'true',
});

/** Serves the browser build together with newly started services. */
export async function startApp(): Promise<Addresses & { close: () => Promise<unknown> }> {
  const { close, ...addresses } = await startTestServices();
  const app = await serveBuild(BROWSER_BUILD, settingsFor(addresses));
  return { ...addresses, app: app.url, close: () => Promise.all([app.close(), close()]) };
}
