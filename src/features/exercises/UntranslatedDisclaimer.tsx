import { ImageIcon, Label, Row } from '@/components';
import { useProfile } from '@/core/profile';
import { useTranslation } from '@/core/texts';
import type { TextKey } from '@/core/texts';
import type { InlineStyle } from '@/core/theme';
import { useFeatures } from '@/core/toggles';
import { SupportedLanguages } from '@contract/profileEnums';

const NAMES: Record<string, TextKey | undefined> = {
  [SupportedLanguages.English]: 'settings.language_english',
  [SupportedLanguages.French]: 'settings.language_french',
  [SupportedLanguages.German]: 'settings.language_german',
};

/** Explains a text in another language than the user's. */
export function UntranslatedDisclaimer({ inline }: { inline?: InlineStyle }) {
  const t = useTranslation();
  const { hasLocalisation } = useFeatures();
  const name = NAMES[useProfile().profile.locale?.languageTag ?? ''];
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
