import { useGetIsGuidedConversation, useGetIsGuidedPack } from '@/content/rules';

import type { Entry } from './itemStatus';

/** Whether an expert's video belongs to the item. */
export function useIsGuided({ kind, item }: Entry): boolean {
  const isGuidedQuestion = useGetIsGuidedConversation();
  const isGuidedPack = useGetIsGuidedPack();
  if (kind === 'question') return isGuidedQuestion(item);
  return (kind === 'question_pack' || kind === 'pack_question') && isGuidedPack(item);
}
