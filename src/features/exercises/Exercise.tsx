import { Column, QueryView } from '@/components';
import { useExercise } from '@/content/exercises';
import { useTrackData } from '@/content/rules';
import { useAnalytics, useTrackOpenOnData } from '@/core/analytics';
import { useOnce } from '@/core/hooks';
import { ModalManager } from '@/navigation/postActivity';
import { useParams, useScreenNavigation } from '@/navigation/routes';

import { ExercisePage } from './ExercisePage';

/** The route can lead on to another exercise; then nothing may stay of the one before. */
export function Exercise() {
  const { id = '' } = useParams<'ExerciseScreen'>();
  return <OneExercise key={id} id={id} />;
}

function OneExercise({ id }: { id: string }) {
  const { source } = useParams<'ExerciseScreen'>();
  const { goBack } = useScreenNavigation();
  const analytics = useAnalytics();
  const { exercise, error, isLoading, refresh, ...actions } = useExercise(id);

  const session = {
    session_id: id,
    daily_tip: 1,
    name: exercise?.title,
    source,
    relationship_area: exercise?.topics?.[0]?.name,
  };
  useOnce(() => void analytics.track('session_started', session));
  useTrackOpenOnData('conversation_opened', useTrackData({ item: exercise, type: 'tip' }, source));
  const quit = () => {
    analytics.track('session_quit', session);
    goBack();
  };

  return (
    <Column inline="f:1">
      <QueryView data={exercise} {...{ error, isLoading, refresh }} source="tip" goBack={quit}>
        {item => <ExercisePage exercise={item} actions={actions} onQuit={quit} />}
      </QueryView>
      <ModalManager />
    </Column>
  );
}
