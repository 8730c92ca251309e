import { getSetting } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import { getCurrentLocale, useTranslation } from '@/core/texts';
import { type ProfileLocale, SupportedLanguages } from '@contract/profile';

/** Positive west of UTC; moved by the preview of later days, as in `getTimezoneOffsetInHours`. */
export const getTimezoneOffsetInMinutes = (): number => {
  const previewDays = getSetting('previewConversationsOffset');
  return previewDays ? -previewDays * 24 * 60 : new Date().getTimezoneOffset();
};

const localeOf = (languageTag: SupportedLanguages): ProfileLocale => ({
  languageISO: languageTag.slice(0, 2),
  languageTag,
});

const english = localeOf(SupportedLanguages.English);
const locales = [english, localeOf(SupportedLanguages.French), localeOf(SupportedLanguages.German)];

/** The language of the profile. For a user who never chose one it is that of the texts they read. */
export function useUserLocale(): ProfileLocale {
  const chosen = useAppSelector(state => state.profile.locale);
  // Renders again when the texts switch to another language.
  useTranslation();
  const shown = getCurrentLocale();
  if (chosen?.languageTag) return chosen;
  return locales.find(({ languageTag }) => languageTag === shown) ?? english;
}
