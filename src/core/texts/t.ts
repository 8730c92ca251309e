import { getTranslate } from './language';
import type { Translate } from './translate';

/** For code outside components, and texts that are computed once; components `useTranslation`. */
export const t: Translate = (key, options) => getTranslate()(key, options);
