import { useEffect } from 'react';

import { setPairingCodeFromLink } from '@/core/invitation';
import { useAppDispatch } from '@/core/store';
import { linkReader } from '@/services/openedLinks';

const readLinks = linkReader();

/** Stores the partner's code from any link that opens the app, signed in or not. */
export function usePairingDeeplinks() {
  const dispatch = useAppDispatch();
  useEffect(() => readLinks(link => setPairingCodeFromLink(link, dispatch)), [dispatch]);
}
