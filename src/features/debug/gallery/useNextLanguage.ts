import { useEffect, useState } from 'react';

import { changeLanguage, getCurrentLocale } from '@/core/texts';
import { SupportedLanguages } from '@contract/profile';

const languages = Object.values(SupportedLanguages);

/** Shows the kit's texts in one language after the other; the app has its own back afterwards. */
export function useNextLanguage() {
  const [language] = useState(() => getCurrentLocale() ?? SupportedLanguages.English);
  useEffect(() => () => void changeLanguage(language), [language]);

  return () => {
    const current = languages.indexOf(getCurrentLocale() ?? language);
    return changeLanguage(languages[(current + 1) % languages.length] ?? language);
  };
}
