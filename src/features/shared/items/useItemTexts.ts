import { useGetIsGuidedConversation, useGetIsGuidedPack } from '@/content/rules';
import { useTranslation, type TextKey } from '@/core/texts';

import type { Entry } from './itemStatus';

/** Whether an expert's video belongs to the item. */
export function useIsGuided({ kind, item }: Entry): boolean {
  const isGuidedQuestion = useGetIsGuidedConversation();
  const isGuidedPack = useGetIsGuidedPack();
  if (kind === 'question') return isGuidedQuestion(item);
  return (kind === 'question_pack' || kind === 'pack_question') && isGuidedPack(item);
}

const KIND_NAMES = {
  question: 'explore.item_question',
  pack_question: 'explore.item_pack_question',
  quiz: 'explore.item_quiz',
  question_pack: 'explore.item_pack',
  game: 'explore.item_game',
  tip: 'explore.item_tip',
} as const satisfies Record<Entry['kind'], TextKey>;

const GUIDED_NAMES: { [Kind in Entry['kind']]?: TextKey } = {
  question: 'explore.item_guided_question',
  question_pack: 'explore.item_guided_pack',
};

function titleOf({ kind, item }: Entry) {
  if (kind === 'question' || kind === 'pack_question') return item.question;
  return (kind === 'quiz' && item.heading) || item.title;
}

function topicOf({ kind, item }: Entry) {
  switch (kind) {
    case 'quiz':
      return item.contentTopic?.name;
    case 'game':
      return item.topic?.name;
    case 'question_pack':
      return undefined;
    default:
      return item.topics?.[0]?.name;
  }
}

/** The texts in an item's row: its title, and below it the kind and topic. */
export function useItemTexts(entry: Entry) {
  const t = useTranslation();
  const isGuided = useIsGuided(entry);
  const name = t((isGuided && GUIDED_NAMES[entry.kind]) || KIND_NAMES[entry.kind]);
  const topic = topicOf(entry);
  return { title: titleOf(entry), subtitle: topic ? `${name} • ${topic}` : name, isGuided };
}
