import { ChatApi } from '@/core/api';
import { sleep } from '@/lib/utils';

const TRIES = 3;
const PAUSE_MS = 250;

/** Asks our own service who the user is in the chat; nothing when it doesn't say. */
export async function chatTokenProvider(): Promise<string | undefined> {
  for (let tried = 0; tried < TRIES; tried += 1) {
    const { data } = await ChatApi.token();
    if (tried) await sleep(tried * PAUSE_MS);
    if (data?.userToken) return data.userToken;
  }
  return undefined;
}
