import { Column, ImageIcon, Label, Pressable, RichText, Row, Separator } from '@/components';
import { useUserLocale } from '@/core/dates';
import { useTranslation, type TextKey } from '@/core/texts';
import type { InlineStyle } from '@/core/theme';
import { useFeatures } from '@/core/toggles';
import { useScreenNavigation } from '@/navigation/routes';
import type { AuthorRecord, ExerciseRecord } from '@contract/content';
import { SupportedLanguages } from '@contract/profileEnums';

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

/** The text of an exercise. */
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

const NAMES: Record<string, TextKey | undefined> = {
  [SupportedLanguages.English]: 'settings.language_english',
  [SupportedLanguages.French]: 'settings.language_french',
  [SupportedLanguages.German]: 'settings.language_german',
};

/** Says that a text isn't available in the user's language. */
function UntranslatedDisclaimer({ inline }: { inline?: InlineStyle }) {
  const t = useTranslation();
  const { hasLocalisation } = useFeatures();
  const name = NAMES[useUserLocale().languageTag ?? ''];
  if (!hasLocalisation || !name) return null;
  return (
    <Row inline={['p:16 br:4 bg:@primaryColorLighter', inline]}>
      <ImageIcon icon="infoIcon" />
      <Label
        caption1
        tr="misc.untranslated-content"
        trOptions={{ language: t(name) }}
        inline="f:1 ml:12"
      />
    </Row>
  );
}
