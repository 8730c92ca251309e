import { useMemo } from 'react';

import { useTranslation } from '@/core/texts';
import { Gender } from '@contract/profile';

export function useGenderOptions() {
  const t = useTranslation();
  return useMemo(
    () => [
      { text: t('settings.about_you_gender_answer1'), gender: Gender.Female },
      { text: t('settings.about_you_gender_answer2'), gender: Gender.Male },
      { text: t('settings.about_you_gender_answer3'), gender: Gender.NonBinary },
      { text: t('settings.about_you_gender_answer4'), gender: Gender.Other },
    ],
    [t],
  );
}
