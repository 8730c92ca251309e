import type { PropsWithChildren } from 'react';

import { preloadOnboardingImages } from '@/components/pictures';
import { useOnce } from '@/core/hooks';

/** Has the pictures fetched before their pages are shown. */
export function OnboardingImages({ children }: PropsWithChildren) {
  useOnce(() => void preloadOnboardingImages());
  return children;
}
