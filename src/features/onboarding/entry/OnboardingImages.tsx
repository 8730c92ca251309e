import type { PropsWithChildren } from 'react';

import { preloadOnboardingImages } from '@/components/pictures';
import { useOnce } from '@/core/hooks';
import { runLater } from '@/lib/utils';

/** Has the pictures fetched before their pages are shown, once the first page is. */
export function OnboardingImages({ children }: PropsWithChildren) {
  useOnce(() => void runLater(preloadOnboardingImages, 0));
  return children;
}
