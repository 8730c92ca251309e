import { useCallback } from 'react';

import { getItem, ItemKeys, removeItem, setItem, usePersistedState } from '@/core/settings';

/** What the user has typed and the page they have reached; both outlast a restart. */
interface PairingDraft {
  name?: string;
  code?: string;
  page?: string;
}

const KEY = ItemKeys.pairingDraft;

export const readPairingDraft = () => getItem<PairingDraft>(KEY) ?? {};
export const keepPairingDraft = (changes: PairingDraft) =>
  setItem(KEY, { ...readPairingDraft(), ...changes });
export const forgetPairingDraft = () => removeItem(KEY);

export function usePairingDraft(field: 'name' | 'code') {
  const [draft] = usePersistedState<PairingDraft>(KEY);
  const setText = useCallback((text: string) => keepPairingDraft({ [field]: text }), [field]);
  return [draft?.[field] ?? '', setText] as const;
}
