import { useAdjustGlobal } from '@/core/attribution';
import { useUnsentAnswers } from '@/core/profile';

import { usePairingDeeplinks } from '../links/usePairingDeeplinks';
import { useGlobalUserPropertyUpdates } from './useGlobalUserPropertyUpdates';

/** What the app watches from its start, signed in or not. The hooks run in this order. */
export function useGlobalNavigationEvents() {
  useAdjustGlobal();
  useGlobalUserPropertyUpdates();
  usePairingDeeplinks();
  useUnsentAnswers();
}
