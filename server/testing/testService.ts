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
