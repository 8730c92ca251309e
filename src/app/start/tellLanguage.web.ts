import { getPlainStore } from '@/services/storage';

/** Screen readers pronounce a page in the language that it names; the next start asks for its texts at once. */
export function tellLanguage(language?: string) {
  if (!language) return;
  document.documentElement.lang = language;
  try {
    getPlainStore().set('language', language);
  } catch {
    // A full disk only costs the head start.
  }
}
