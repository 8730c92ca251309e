import { randomBytes } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const { env } = process;

/** Ports and folders of the local services, unless the environment sets others. */
export const settings = {
  /** The development build of the app looks for the REST service here. */
  servicePort: Number(env.SERVICE_PORT ?? 8080),
  controlPort: Number(env.SERVICE_CONTROL_PORT ?? 8090),
  accountsPort: Number(env.ACCOUNTS_PORT ?? 9099),
  chatPort: Number(env.CHAT_PORT ?? 8810),
  chatApiKey: env.EXPO_PUBLIC_STREAM_API_KEY ?? 'local',
  stateDir: env.STATE_DIR ?? join('.local', 'state'),
};

/**
 * The secret that signs the tokens of the chat service. It comes from the environment, or else it is generated once
 * and stored in `folder`. Never log it.
 */
export function readChatSecret(folder?: string): string {
  if (process.env.STREAM_API_SECRET) return process.env.STREAM_API_SECRET;
  const path = folder && join(folder, 'chat.secret');
  const kept = path && existsSync(path) && readFileSync(path, 'utf8');
  if (kept) return kept;
  const secret = randomBytes(32).toString('base64url');
  if (path) {
    mkdirSync(folder, { recursive: true });
    writeFileSync(path, secret, { mode: 0o600 });
  }
  return secret;
}
