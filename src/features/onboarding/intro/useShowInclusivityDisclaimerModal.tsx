import { useCallback } from 'react';

import { Button, Card, Illustrations, Image, Label } from '@/components';
import { getSetting, useSettings } from '@/core/settings';
import { store } from '@/core/store';
import { useModalManager } from '@/navigation/modals';
import { SupportedLanguages } from '@contract/profile';

function InclusiveLanguageDisclaimerModal() {
  const { hide } = useModalManager();
  const { saveSettings } = useSettings();

  const confirm = () => {
    hide();
    void saveSettings({ hasSeenInclusivityDisclaimerModal: true });
  };

  return (
    <Card inline="p:20">
      <Image
        source={Illustrations.gender()}
        placeholder={false}
        inline="w:75 h:75 as:center mb:20"
      />
      <Label
        title2Bold
        center
        tr="misc.inclusivity_disclaimer_modal_title"
        accessibilityRole="header"
      />
      <Label
        body
        center
        colorLight
        tr="misc.inclusivity_disclaimer_modal_description"
        inline="mt:10 mb:20"
      />
      <Button dark tr="misc.inclusivity_disclaimer_modal_cta" onPress={confirm} />
    </Card>
  );
}

/** Their texts use the generic masculine in places. */
const GENDERED_LANGUAGES: (SupportedLanguages | undefined)[] = [
  SupportedLanguages.French,
  SupportedLanguages.German,
];

/** Shows the notice in the languages that it concerns, until the user has confirmed it. */
export function useShowInclusivityDisclaimerModal() {
  const { show } = useModalManager();
  return useCallback(
    (languageTag = store.getState().profile.locale?.languageTag) => {
      if (
        !GENDERED_LANGUAGES.includes(languageTag) ||
        getSetting('hasSeenInclusivityDisclaimerModal')
      )
        return;
      show(<InclusiveLanguageDisclaimerModal />);
    },
    [show],
  );
}
