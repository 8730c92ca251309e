import { SupportedLanguages, type ProfileLocale } from '@contract/profile';

import { useAppSelector } from '@/core/store';

const defaultLocale: ProfileLocale = {
  languageISO: 'en',
  languageTag: SupportedLanguages.English,
};

export const useUserLocale = (): ProfileLocale =>
  useAppSelector(state => state.profile.locale ?? defaultLocale);
