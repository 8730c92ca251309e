import type { ChatClient } from './chatClient';
import type { Accounts } from './identity/accounts';
import type { PictureStore } from './pictures/pictureStore';
import type { ServiceState } from './state/ServiceState';

/** Everything that the routes work with. */
export interface Service {
  readonly state: ServiceState;
  readonly accounts: Accounts;
  readonly pictures: PictureStore;
  /** Absent where no chat service runs. */
  readonly chat: ChatClient | undefined;
}
