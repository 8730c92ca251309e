import type { KeyValueStore } from './keyValueStore';

/** Has room for far more than settings need. */
export interface LargeStore extends KeyValueStore {
  /**
   * Set while what earlier runs left is still being read: until then the store lacks it. What has been
   * written meanwhile stays. It never fails.
   */
  readonly reading?: Promise<void>;
}
