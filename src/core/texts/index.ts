export {
  findBestAvailableLanguage,
  changeLanguage,
  followLanguage,
  getCurrentLocale,
  initI18n,
  loadCurrentTexts,
  t,
  useTranslation,
} from './language';
export type { TextKey, TextOptions, Translate } from './translate';
