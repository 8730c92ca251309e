import { useCallback } from 'react';

import { useFeatures } from '@/core/toggles';
import type { Guide } from '@contract/content';

interface Guidable {
  guide?: Guide;
}

/** A video in another language than the user's is not offered. */
const useGetIsGuided = (isOn: boolean) =>
  useCallback((item?: Guidable) => Boolean(isOn && item?.guide?.matchesRequestedLanguage), [isOn]);

/** Whether a daily question shows its expert's video. */
export const useGetIsGuidedConversation = () =>
  useGetIsGuided(useFeatures().hasGuidedConversations);

/** Whether a pack, or a question of one, does. */
export const useGetIsGuidedPack = () => useGetIsGuided(useFeatures().hasGuidedPacks);
