import { QueryView } from '@/components';
import { usePackEvent, useQuestionPack } from '@/content/packs';
import { useTrackOpenOnData } from '@/core/analytics';
import { useParams, useScreenNavigation } from '@/navigation/routes';

import { PackDetails } from './PackDetails';

/** The route can lead on to another pack; then nothing may stay of the one before. */
export function QuestionPack() {
  const { packId = '', source } = useParams<'QuestionPack'>();
  return <Pack key={packId} packId={packId} source={source} />;
}

function Pack({ packId, source }: { packId: string; source?: string }) {
  const { goBack } = useScreenNavigation();
  const { questionPack, bookmarkPack, error, isLoading, refresh } = useQuestionPack(packId);
  const describe = usePackEvent();
  useTrackOpenOnData('pack_viewed', { ...(questionPack && describe(questionPack)), source });
  return (
    <QueryView
      data={questionPack}
      {...{ error, isLoading, refresh, goBack }}
      source="question_pack"
    >
      {pack => <PackDetails pack={pack} source={source} bookmark={bookmarkPack} />}
    </QueryView>
  );
}
