export { findBestAvailableLanguage } from './findBestAvailableLanguage';
export { getCurrentLocale, initI18n, switchTexts } from './language';
export { t } from './t';
export type { TextKey } from './textKeys';
export type { TextOptions, Translate } from './translate';
export { useTranslation } from './useTranslation';
