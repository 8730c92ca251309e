import { getLanguageCode } from '@/lib/locale';
import { SupportedLanguages } from '@contract/profile';

export const findBestAvailableLanguage = (useDevice = true): SupportedLanguages => {
  const code = useDevice && getLanguageCode();
  const matching = code && Object.values(SupportedLanguages).find(tag => tag.includes(code));
  return matching || SupportedLanguages.English;
};
