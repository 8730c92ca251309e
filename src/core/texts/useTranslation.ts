import { useSyncExternalStore } from 'react';

import { getTranslate, onLanguageSwitch } from './language';
import type { Translate } from './translate';

export const useTranslation = (): Translate =>
  useSyncExternalStore(onLanguageSwitch, getTranslate, getTranslate);
