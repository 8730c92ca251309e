import { mkdtempSync, rmSync } from 'node:fs';
import { createServer } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { chatClient } from './chatClient';
import { controlServer } from './faults/controlServer';
import { orderedFaults } from './faults/faults';
import { routes } from './features/routes';
import { answerContentQuery, CONTENT_PATH } from './http/answerContentQuery';
import { answerRequest } from './http/answerRequest';
import { allowAnyOrigin } from './http/cors';
import { routeFinder } from './http/findRoute';
import { accountsClient } from './identity/accounts';
import { listen } from './listen';
import { pictureStore } from './pictures/pictureStore';
import { servePicture } from './pictures/servePicture';
import { savedState } from './savedState';
import type { Service } from './Service';
import { completeRecords, emptyState, type ServiceState } from './state/ServiceState';

const BASE_PATH = '/v1';

export interface ServiceOptions {
  /** A free one unless given. */
  port?: number;
  /** Opens the port for ordering faults; 0 takes a free one. */
  controlPort?: number;
  /** Where state and photos are kept; without it they end with the service. */
  stateDir?: string;
  projectId?: string;
  /** Where the accounts run, to ask them about every identity token. */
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
  const saved = savedState<ServiceState>(stateDir && join(stateDir, 'service.json'), emptyState);
  completeRecords(saved.value);
  const faults = orderedFaults();
  const service: Service = {
    state: saved.value,
    accounts: accountsClient({ projectId, url: accountsUrl }),
    pictures: pictureStore(join(folder, 'photos')),
    chat: chat && chatClient(chat),
  };
  const parts = {
    service,
    faults,
    findRoute,
    save: saved.save,
  };

  const server = createServer((request, response) => {
    if (allowAnyOrigin(request, response)) return;
    const { pathname, searchParams: query } = new URL(request.url ?? '/', 'http://local');
    if (servePicture(service.pictures, { path: pathname, query }, response)) return;
    if (pathname === CONTENT_PATH) {
      void answerContentQuery(request, response);
      return;
    }
    const path = pathname.startsWith(`${BASE_PATH}/`) ? pathname.slice(BASE_PATH.length) : '';
    void answerRequest(parts, request, response, { path, query });
  });
  const running = await listen(server, port);

  const fill = (state: Partial<ServiceState>) => {
    Object.assign(saved.value, state);
    completeRecords(saved.value);
    saved.save();
  };
  const reset = () => {
    fill(emptyState());
    faults.clear();
  };
  const control =
    controlPort === undefined
      ? undefined
      : await listen(
          controlServer({ faults, accounts: service.accounts, state: saved.value, fill, reset }),
          controlPort,
        );

  return {
    /** What the app takes for the address of the REST service. */
    apiUrl: `${running.url}${BASE_PATH}`,
    url: running.url,
    port: running.port,
    controlPort: control?.port,
    state: saved.value,
    faults,
    fill,
    reset,
    /** Writes at once what was not saved yet. */
    flush: saved.flush,
    async close() {
      await Promise.all([running.close(), control?.close()]);
      saved.flush();
      if (!stateDir) rmSync(folder, { recursive: true, force: true });
    },
  };
}

export type RunningService = Awaited<ReturnType<typeof startService>>;
