/** The library would also work out how numbers and calendars look, which takes long at the start. */
export const getLanguageCode = (): string | undefined => navigator.languages[0]?.split('-')[0];
