import { useState } from 'react';

import { fetchProfile, useCurrentPairing } from '@/core/profile';
import { getItem, ItemKeys, setItem, usePersistedState } from '@/core/settings';
import { store } from '@/core/store';
import { useShowErrorAlert } from '@/navigation/alerts';

const KEY = ItemKeys.unsentPicks;

type Kept<Pick> = Record<string, Record<string, Pick> | undefined>;

/**
 * The options that the user has chosen in a quiz or game, by question. They are stored on the device until the
 * service has received them. Many are about the partner, so only that partner may get them. Those of a user without
 * a partner are for the next one. Give the component that calls this the key from `usePicksKey`.
 */
export function useUnsentPicks<Pick>(itemId: string, source: 'quiz_response' | 'couple_game') {
  const { partnerUserId } = useCurrentPairing();
  const showErrorAlert = useShowErrorAlert();
  const [kept] = usePersistedState<Kept<Pick>>(KEY);
  const id = `${itemId}/${partnerUserId ?? ''}`;
  const idWithoutPartner = `${itemId}/`;
  const picksIn = (all?: Kept<Pick> | null): Record<string, Pick> => ({
    ...all?.[id],
    ...all?.[idWithoutPartner],
  });

  const keep = (picks?: Record<string, Pick>) =>
    setItem(KEY, { ...getItem<Kept<Pick>>(KEY), [idWithoutPartner]: undefined, [id]: picks });

  const pick = (questionId: string, change: (before?: Pick) => Pick) => {
    const picks = picksIn(getItem<Kept<Pick>>(KEY));
    keep({ ...picks, [questionId]: change(picks[questionId]) });
  };

  /** Resolves to whether the service has the picks. Otherwise they are kept. */
  const send = async (submit: () => Promise<boolean>) => {
    // The user may have got another partner on another device, which this one doesn't know yet.
    const { error } = await fetchProfile();
    if (error) showErrorAlert({ source, error });
    const isForPartner = !partnerUserId || partnerUserId === store.getState().profile.partnerUserId;
    const hasArrived = !error && isForPartner && (await submit());
    if (hasArrived) keep();
    return hasArrived;
  };
  return { picks: picksIn(kept), pick, send };
}

/** Changes when the user loses a partner. So a quiz or game that is open starts again, without the choices so far. */
export function usePicksKey() {
  const { partnerUserId } = useCurrentPairing();
  const [state, setState] = useState({ partnerUserId, lost: 0 });
  if (state.partnerUserId !== partnerUserId)
    setState({ partnerUserId, lost: state.lost + (state.partnerUserId ? 1 : 0) });
  return state.lost;
}
