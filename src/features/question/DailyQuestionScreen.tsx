import { Column, QueryView } from '@/components';
import { useDailyQuestion } from '@/content/questions';
import { useTrackData } from '@/content/rules';
import { useTrackOpenOnData } from '@/core/analytics';
import { lazyPart } from '@/core/lazyParts';
import { ModalManager } from '@/navigation/postActivity';
import { keyedScreen, useParams, useScreenNavigation } from '@/navigation/routes';

import { QuestionScreen } from './QuestionScreen';
import { useShareQuestion } from './useShareQuestion';

/** It appears below an answer, so the question can be read and answered without its code. */
const DailyQuestionBanner = lazyPart(() =>
  import('./DailyQuestionBanner').then(module => module.DailyQuestionBanner),
);

function DailyQuestion() {
  const { id, source } = useParams<'DailyQuestion'>();
  const { goBack } = useScreenNavigation();
  const { question, error, loading, refresh, ...actions } = useDailyQuestion(id);
  const { addAnswer, addReaction, editQuestionAnswer, bookmark } = actions;
  const shareQuestion = useShareQuestion();
  useTrackOpenOnData(
    'conversation_opened',
    useTrackData({ item: question, type: 'question' }, source),
  );

  return (
    <Column inline="f:1">
      <QueryView
        data={question}
        error={error}
        loading={loading}
        refresh={refresh}
        source="daily_question"
        goBack={goBack}
      >
        {item => (
          <QuestionScreen
            conversation={{ type: 'question', item }}
            send={addAnswer}
            editUserAnswer={editQuestionAnswer}
            sendReaction={addReaction}
            bookmark={bookmark}
            // For analytics an empty id means today's question.
            share={() => shareQuestion({ ...item, id: id ?? '' })}
            back={goBack}
            Banner={<DailyQuestionBanner question={item} />}
          />
        )}
      </QueryView>
      <ModalManager />
    </Column>
  );
}

export const DailyQuestionScreen = keyedScreen('id', DailyQuestion);
