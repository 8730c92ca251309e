/** Screen readers pronounce a page in the language that it names. */
export function tellLanguage(language?: string) {
  if (language) document.documentElement.lang = language;
}
