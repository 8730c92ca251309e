import { accountRoutes } from './account';
import { chatRoutes } from './chat';
import { pairingRoutes } from './pairing';
import { photoRoutes } from './photos';
import { profileRoutes } from './profile';
import { userRoutes } from './user';
import type { Route } from '../http/route';

export const routes: Route[] = [
  ...accountRoutes,
  ...chatRoutes,
  ...pairingRoutes,
  ...photoRoutes,
  ...profileRoutes,
  ...userRoutes,
];
