import { BROWSER_BUILD } from '../scripts/builds';
import { startServices } from '../server/startServices';
import type { Addresses } from './addresses';
import { serveBuild } from './serveBuild';

/** Serves the browser build together with newly started services. */
export async function startApp(): Promise<Addresses & { close: () => Promise<unknown> }> {
  const { accounts, chat, service, close } = await startServices();
  const app = await serveBuild(BROWSER_BUILD, {
    GCP_API: service.apiUrl,
    GRAPHCMS_URL: new URL('/content', service.apiUrl).href,
    FIREBASE_API_KEY: 'local',
    FIREBASE_PROJECT_ID: 'demo-twained',
    FIREBASE_EMULATOR_URL: accounts.url,
    STREAM_API_KEY: 'local',
    STREAM_BASE_URL: chat.url,
    AMPLITUDE_KEY: 'local',
    AMPLITUDE_EXPERIMENT_IOS_KEY: 'local',
    ATTRIBUTION_LINK_BASE: 'https://links.twained.example',
    IS_STEERABLE: 'true',
  });
  return {
    app: app.url,
    apiUrl: service.apiUrl,
    accounts: accounts.url,
    control: `http://127.0.0.1:${service.controlPort}`,
    chat: chat.url,
    close: () => Promise.all([app.close(), close()]),
  };
}
