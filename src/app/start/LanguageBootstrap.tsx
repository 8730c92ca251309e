import { memo, useEffect, type ReactNode } from 'react';

import { getCurrentLocale, useTranslation } from '@/core/texts';

import { tellLanguage } from './tellLanguage';
import { useLanguageInStep } from './useLanguageInStep';

export const LanguageBootstrap = memo(function LanguageBootstrap({
  children,
}: {
  children: ReactNode;
}) {
  useLanguageInStep();
  const t = useTranslation();
  useEffect(() => tellLanguage(getCurrentLocale()), [t]);
  return children;
});
