import { getPlainStore } from '@/services/storage';

/**
 * Sets the language of the page for screen readers, and stores it, so that the next
 * start can request its texts at once.
 */
export function setPageLanguage(language?: string) {
  if (!language) return;
  document.documentElement.lang = language;
  try {
    getPlainStore().set('language', language);
  } catch {
    // Without it, as on a full disk, the next start is only a little slower.
  }
}
