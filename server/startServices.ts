import { startAccounts, type AccountsOptions } from './accounts/startAccounts';
import { startChat } from './chat/startChat';
import { readChatSecret } from './settings';
import { startService } from './startService';

interface Options {
  /** Each service takes a free port unless it is given one. */
  accountsPort?: number;
  chatPort?: number;
  servicePort?: number;
  controlPort?: number;
  chatApiKey?: string;
  /** Folder for all data; without it everything is lost when the process ends. */
  stateDir?: string;
  onMail?: AccountsOptions['onMail'];
}

/** Accounts, chat and REST service: everything that the app needs to run whole on this machine. */
export async function startServices({ chatApiKey = 'local', stateDir, ...options }: Options = {}) {
  const secret = readChatSecret(stateDir);
  const [accounts, chat] = await Promise.all([
    startAccounts({ port: options.accountsPort, stateDir, onMail: options.onMail }),
    startChat({ port: options.chatPort, apiKey: chatApiKey, secret, stateDir }),
  ]);
  const service = await startService({
    port: options.servicePort,
    controlPort: options.controlPort ?? 0,
    stateDir,
    accountsUrl: accounts.url,
    chat: { url: chat.url, apiKey: chatApiKey, secret },
  });
  const parts = [accounts, chat, service];
  return {
    accounts,
    chat,
    service,
    close: () => Promise.all(parts.map(part => part.close())),
  };
}

export type RunningServices = Awaited<ReturnType<typeof startServices>>;
