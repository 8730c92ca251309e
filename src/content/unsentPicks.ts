import { useCallback, useState } from 'react';

import { useProfile } from '@/core/profile';
import { getItem, ItemKeys, setItem, usePersistedState } from '@/core/settings';

const KEY = ItemKeys.unsentPicks;

type Kept<Pick> = Record<string, Record<string, Pick> | undefined>;

/**
 * The options that the user has chosen in a quiz or game, by question. They are stored on the device
 * until the service has received them. Each partner has their own, as many options are about the partner.
 */
export function useUnsentPicks<Pick>(itemId: string) {
  const { partnerUserId = '' } = useProfile().profile;
  // Fixed while the item is open, so that a new partner only affects the next one.
  const [id] = useState(`${itemId}/${partnerUserId}`);
  const [kept] = usePersistedState<Kept<Pick>>(KEY);
  const keep = useCallback(
    (picks?: Record<string, Pick>) => setItem(KEY, { ...getItem<Kept<Pick>>(KEY), [id]: picks }),
    [id],
  );
  const pick = useCallback(
    (questionId: string, change: (before?: Pick) => Pick) => {
      const picks = getItem<Kept<Pick>>(KEY)?.[id];
      keep({ ...picks, [questionId]: change(picks?.[questionId]) });
    },
    [id, keep],
  );
  const forget = useCallback(() => keep(), [keep]);
  return { picks: kept?.[id] ?? {}, pick, forget };
}
