import { memo, type ReactNode } from 'react';

import { useLanguageInStep } from './useLanguageInStep';

export const LanguageBootstrap = memo(function LanguageBootstrap({
  children,
}: {
  children: ReactNode;
}) {
  useLanguageInStep();
  return children;
});
