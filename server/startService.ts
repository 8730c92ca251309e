import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { accountsClient } from './accounts/accountsClient';
import { chatClient } from './chatClient';
import { controlServer } from './faults/controlServer';
import { injectedFaults } from './faults/faults';
import { routes } from './features/routes';
import { answerContentQuery, CONTENT_PATH } from './http/answerContentQuery';
import { answerPushes, PUSHES_PATH } from './http/answerPushes';
import { answerRequest } from './http/answerRequest';
import type { Service } from './http/Call';
import { routeFinder } from './http/findRoute';
import { serve, listen } from './http/serve';
import { pictureStore } from './pictures/pictureStore';
import { serveClip } from './pictures/serveClip';
import { servePicture } from './pictures/servePicture';
import { requestQueue } from './state/requestQueue';
import { completeRecords, emptyState, type ServiceState } from './state/ServiceState';
import { openStore } from './storage/openStore';

const BASE_PATH = '/v1';

export interface ServiceOptions {
  /** A free port unless given. */
  port?: number;
  /** Opens the port for ordering faults; 0 takes a free one. */
  controlPort?: number;
  /** Folder for records and photos; without it they are lost when the service ends. */
  stateDir?: string;
  projectId?: string;
  /** Address of the accounts, which are asked about every identity token. */
  accountsUrl?: string;
  /** The chat service, which has to know the same secret. */
  chat?: Parameters<typeof chatClient>[0];
}

const findRoute = routeFinder(routes);

/** Stands in for the REST service, the content system and the picture host. Several may run side by side. */
export async function startService({
  port,
  controlPort,
  stateDir,
  projectId = 'demo-twained',
  accountsUrl,
  chat,
}: ServiceOptions = {}) {
  const folder = stateDir ?? mkdtempSync(join(tmpdir(), 'service-'));
  const store = await openStore<ServiceState>(
    stateDir && join(stateDir, 'service.mdb'),
    emptyState(),
  );
  const { state, change } = store;
  completeRecords(state);
  const faults = injectedFaults();
  const service: Service = {
    state,
    accounts: accountsClient({ projectId, url: accountsUrl }),
    pictures: pictureStore(join(folder, 'photos')),
    chat: chat && chatClient(chat),
    wrongCodes: new Map(),
  };
  const queue = requestQueue(store, service);
  const parts = { service, faults, findRoute, change, sendQueuedRequests: queue.sendAll };

  const server = serve((request, response, { pathname, searchParams: query }) => {
    if (serveClip(pathname, request, response)) return undefined;
    if (servePicture(service.pictures, { path: pathname, query }, response)) return undefined;
    if (pathname === CONTENT_PATH) return answerContentQuery(request, response);
    const path = pathname.startsWith(`${BASE_PATH}/`) ? pathname.slice(BASE_PATH.length) : '';
    if (path.startsWith(PUSHES_PATH))
      return answerPushes(store, response, path.slice(PUSHES_PATH.length));
    return answerRequest(parts, request, response, { path, query });
  });
  const running = await listen(server, port);
  void queue.sendAll();

  /** Replaces the stored records. */
  const fill = (records: Partial<ServiceState>) =>
    change(() => {
      for (const [name, replacement] of Object.entries(records)) {
        const collection: Record<string, unknown> = state[name as keyof ServiceState];
        for (const id of Object.keys(collection)) delete collection[id];
        Object.assign(collection, replacement);
      }
      completeRecords(state);
    });
  const reset = () => {
    fill(emptyState());
    faults.clear();
  };
  const control =
    controlPort === undefined
      ? undefined
      : await listen(
          controlServer({ faults, accounts: service.accounts, state, fill, reset }),
          controlPort,
        );

  return {
    /** The address of the REST service that the app has to be given. */
    apiUrl: `${running.url}${BASE_PATH}`,
    url: running.url,
    port: running.port,
    controlPort: control?.port,
    state,
    faults,
    fill,
    reset,
    async close() {
      queue.stop();
      await Promise.all([running.close(), control?.close()]);
      store.close();
      if (!stateDir) rmSync(folder, { recursive: true, force: true });
    },
  };
}

export type RunningService = Awaited<ReturnType<typeof startService>>;
