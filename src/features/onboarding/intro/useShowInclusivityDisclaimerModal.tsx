import { useCallback } from 'react';

import { getSetting } from '@/core/settings';
import { store } from '@/core/store';
import { useModalManager } from '@/navigation/modals';
import { SupportedLanguages } from '@contract/profile';

import { InclusiveLanguageDisclaimerModal } from './InclusiveLanguageDisclaimerModal';

/** Their texts use the generic masculine in places. */
const CONCERNED: (SupportedLanguages | undefined)[] = [
  SupportedLanguages.French,
  SupportedLanguages.German,
];

/** Shows the notice in the languages that it concerns, until the user has confirmed it. */
export function useShowInclusivityDisclaimerModal() {
  const { show } = useModalManager();
  return useCallback(
    (languageTag = store.getState().profile.locale?.languageTag) => {
      if (!CONCERNED.includes(languageTag) || getSetting('hasSeenInclusivityDisclaimerModal'))
        return;
      show(<InclusiveLanguageDisclaimerModal />);
    },
    [show],
  );
}
