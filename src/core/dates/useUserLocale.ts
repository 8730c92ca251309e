import { getSetting } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import { type ProfileLocale, SupportedLanguages } from '@contract/profile';

/** Positive west of UTC; moved by the preview of later days, as in `getTimezoneOffsetInHours`. */
export const getTimezoneOffsetInMinutes = (): number => {
  const previewDays = getSetting('previewConversationsOffset');
  return previewDays ? -previewDays * 24 * 60 : new Date().getTimezoneOffset();
};

const defaultLocale: ProfileLocale = {
  languageISO: 'en',
  languageTag: SupportedLanguages.English,
};

export const useUserLocale = (): ProfileLocale =>
  useAppSelector(state => state.profile.locale ?? defaultLocale);
