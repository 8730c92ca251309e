import { useCallback } from 'react';

import { nameInitial } from '@/core/profile';
import { useTranslation } from '@/core/texts';

/** Gives what an avatar without a photo shows of a name. */
export function useUserNameInitial() {
  const t = useTranslation();
  return useCallback((name?: string) => nameInitial(name, t), [t]);
}
