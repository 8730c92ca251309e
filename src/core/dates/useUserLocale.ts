import { useAppSelector } from '@/core/store';
import { SupportedLanguages, type ProfileLocale } from '@contract/profile';

const defaultLocale: ProfileLocale = {
  languageISO: 'en',
  languageTag: SupportedLanguages.English,
};

export const useUserLocale = (): ProfileLocale =>
  useAppSelector(state => state.profile.locale ?? defaultLocale);
