import { useCallback } from 'react';

import { useTranslation } from '@/core/texts';
import { useAlert } from '@/navigation/alerts';

export function useCopyNotice() {
  const t = useTranslation();
  const { info } = useAlert();
  return useCallback(() => info(t('partner-pairing.code_copied')), [t, info]);
}
