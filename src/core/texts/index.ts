export {
  findBestAvailableLanguage,
  changeLanguage,
  followLanguage,
  getCurrentLocale,
  initI18n,
} from './language';
export { t } from './t';
export type { TextKey } from './textKeys';
export type { TextOptions, Translate } from './translate';
export { useTranslation } from './useTranslation';
