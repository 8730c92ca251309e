import type { SupportedLanguages } from '../../contract/profileEnums';
import de from './library/de-DE.json';
import en from './library/en-US.json';
import fr from './library/fr-FR.json';

/** The same content in every language of the app. */
export type ByLanguage<T> = Record<SupportedLanguages, T>;

/** Texts around the content: its kinds, the collections and ideas for a search. */
export const library: ByLanguage<typeof en> = { 'en-US': en, 'de-DE': de, 'fr-FR': fr };

export type ContentKind = keyof typeof en.contentTypes;
