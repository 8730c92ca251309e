import { startChat, type RunningChat } from '../chat/startChat';
import { startService, type RunningService, type ServiceOptions } from '../startService';

/** One service for all tests of a file, on a port of its own. */
export function testService(options: ServiceOptions = {}): () => RunningService {
  let service: RunningService;
  beforeAll(async () => {
    service = await startService(options);
  });
  afterAll(() => service.close());
  return () => service;
}

export const CHAT_KEYS = { apiKey: 'local', secret: 'secret' };

/** The same with a chat service beside it. */
export function testServices() {
  const running = {} as { service: RunningService; chat: RunningChat };
  beforeAll(async () => {
    running.chat = await startChat(CHAT_KEYS);
    running.service = await startService({ chat: { url: running.chat.url, ...CHAT_KEYS } });
  });
  afterAll(() => Promise.all([running.service.close(), running.chat.close()]));
  return running;
}
