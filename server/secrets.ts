import { randomBytes } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/**
 * Signs the tokens of the chat service: taken from the environment, else generated once and kept in
 * `folder`. Never log it.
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
