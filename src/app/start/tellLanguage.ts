/** Phones know the language of an app already. */
export const tellLanguage = (_language?: string) => undefined;
