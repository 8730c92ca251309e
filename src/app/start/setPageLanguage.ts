/** Phones know the language of an app already. */
export const setPageLanguage = (_language?: string) => undefined;
