import { getLocales } from 'expo-localization';

export const getLanguageCode = (): string | undefined => getLocales()[0]?.languageCode ?? undefined;
