import { useSyncExternalStore } from 'react';

import type { Turns } from './createTurns';

export const useTurn = <Item>({ subscribe, getTurn }: Turns<Item>) =>
  useSyncExternalStore(subscribe, getTurn);
