import { Column, Label, Pressable, RichText, Separator } from '@/components';
import { useScreenNavigation } from '@/navigation/routes';
import type { AuthorRecord, ExerciseRecord } from '@contract/content';

import { UntranslatedDisclaimer } from './UntranslatedDisclaimer';

function Author({ author: { id, name, headline } }: { author: AuthorRecord }) {
  const { goToExpert } = useScreenNavigation();
  return (
    <Pressable onPress={() => goToExpert(id)} inline="ph:20 pv:12 bg:@primaryColorLight">
      <Label
        caption1Bold
        tr="tips.author_name"
        trOptions={{ author: name }}
        inline="c:@primaryColor"
      />
      <Label caption1 colorLight inline="mt:2">
        {headline}
      </Label>
    </Pressable>
  );
}

/** What there is to read. */
export const ExerciseText = ({ exercise }: { exercise: ExerciseRecord }) => (
  <>
    {exercise.author ? <Author author={exercise.author} /> : null}
    {exercise.matchesRequestedLanguage === false ? (
      <UntranslatedDisclaimer inline="mt:20 mh:20" />
    ) : null}
    <Label title2 colorLight inline="m:20">
      {exercise.description}
    </Label>
    <Column inline="mh:20 mb:30">
      <Separator />
    </Column>
    <Column inline="mh:20">
      <RichText text={exercise.text?.html ?? ''} />
    </Column>
  </>
);
