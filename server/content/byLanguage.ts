import type { SupportedLanguages } from '../../contract/profileEnums';

/** The same content in every language of the app. */
export type ByLanguage<T> = Record<SupportedLanguages, T>;
