import { randomBytes } from 'node:crypto';
import { join } from 'node:path';

import { savedState } from './savedState';

export interface Secrets {
  /** Signs the tokens of the chat service. */
  chat: string;
}

/**
 * The secrets that the local services share: taken from the environment, else generated once and
 * kept in `folder`. Never log them.
 */
export function readSecrets(folder?: string): Secrets {
  const saved = savedState<Partial<Secrets>>(folder && join(folder, 'secrets.json'), () => ({}));
  if (!saved.value.chat) {
    saved.value.chat = randomBytes(32).toString('base64url');
    saved.save();
    saved.flush();
  }
  return { chat: process.env.STREAM_API_SECRET || saved.value.chat };
}
