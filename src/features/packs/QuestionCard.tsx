import { memo } from 'react';

import { useUnbookmark } from '@/content/bookmarks';
import { withPack } from '@/content/packs';
import { useGetIsGuidedPack } from '@/content/rules';
import { useTranslation } from '@/core/texts';
import { ContentRow, StatusBadge, Thumbnail } from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';
import type { PackQuestionRecord, QuestionPackRecord } from '@contract/content';

interface Props {
  question: PackQuestionRecord;
  /** Its number in the pack, from 1. */
  index: number;
  pack: Pick<QuestionPackRecord, 'id' | 'image' | 'guide' | 'answeredQuestions'>;
  source?: string;
}

/** A question in the list of its pack. */
export const QuestionCard = memo(function QuestionCard({ question, index, pack, source }: Props) {
  const t = useTranslation();
  const { goToPackQuestion } = useScreenNavigation();
  const unbookmark = useUnbookmark();
  const isGuided = useGetIsGuidedPack()(question);
  const { id, topics, hasUserAnswer, hasPartnerAnswer, hasNonViewedAnswer, bookmarked } = question;

  const name = t(isGuided ? 'guided-conversations.pack_question_header' : 'packs.question_header', {
    index,
  });
  const topic = topics?.[0]?.name;
  return (
    <ContentRow
      thumbnail={
        <Thumbnail
          entry={{ kind: 'pack_question', item: withPack(question, pack) }}
          badge={
            <StatusBadge
              badge={hasUserAnswer ? 'done' : pack.answeredQuestions > 0 ? 'started' : undefined}
            />
          }
        />
      }
      title={question.question}
      subtitle={topic ? `${name} • ${topic}` : name}
      isGuided={isGuided}
      unread={hasUserAnswer && hasNonViewedAnswer}
      completedByUser={hasUserAnswer}
      completedByPartner={hasPartnerAnswer}
      bookmarked={bookmarked}
      onUnbookmark={() => void unbookmark(id, 'pack_question', 'details')}
      onPress={() => goToPackQuestion(pack.id, { id }, source)}
    />
  );
});
