import { getPlainStore } from '@/services/storage';

/**
 * Sets the language of the page for screen readers, and stores it, so that the next
 * start can request its texts at once.
 */
export function setPageLanguage(language?: string) {
  if (!language) return;
  document.documentElement.lang = language;
  getPlainStore().set('language', language);
}
