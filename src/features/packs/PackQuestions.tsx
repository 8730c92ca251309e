import { Container, QueryView } from '@/components';
import { useQuestionPack } from '@/content/packs';
import { useTrackData } from '@/content/rules';
import { useTrackOpenOnData } from '@/core/analytics';
import { ModalManager } from '@/navigation/postActivity';
import { useParams, useScreenNavigation } from '@/navigation/routes';
import type { PackQuestionTarget } from '@/navigation/routes';
import type { QuestionPackRecord } from '@contract/content';

import { PackQuestionCarousel } from './PackQuestionCarousel';

/** The position wins over the id; without either it is the first question. */
function indexOf({ index, id }: PackQuestionTarget, pack?: QuestionPackRecord) {
  if (typeof index === 'number' && index >= 0) return index;
  return Math.max(pack?.questions.findIndex(question => question.id === id) ?? 0, 0);
}

/** The route can lead on to another pack; then nothing may stay of the one before. */
export function PackQuestions() {
  const { packId = '' } = useParams<'PackQuestions'>();
  return <Questions key={packId} packId={packId} />;
}

function Questions({ packId }: { packId: string }) {
  const { source, ...target } = useParams<'PackQuestions'>();
  const { goBack } = useScreenNavigation();
  const { questionPack, error, isLoading, refresh, ...actions } = useQuestionPack(packId);
  const questionIndex = indexOf(target, questionPack);
  const item = questionPack?.questions[questionIndex];
  useTrackOpenOnData('conversation_opened', useTrackData({ item, type: 'pack_question' }, source));

  return (
    <Container fill modal transparent>
      <QueryView
        data={questionPack}
        {...{ error, isLoading, refresh, goBack }}
        source="pack_questions"
      >
        {pack => <PackQuestionCarousel {...{ pack, questionIndex, actions, source }} />}
      </QueryView>
      <ModalManager />
    </Container>
  );
}
