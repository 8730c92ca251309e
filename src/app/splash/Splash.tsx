import { memo, useCallback, useState, type ReactNode } from 'react';

import { useHideSplash } from '@/core/hooks';
import { useFeatures } from '@/core/toggles';

import { SplashCover, SplashOverlay } from './SplashCover';
import { useThematicSplash } from './useThematicSplash';

/** Follows the platform's launch screen: once, however often experiments load later. */
export const Splash = memo(function Splash({ children }: { children: ReactNode }) {
  const { show } = useThematicSplash();
  // The start has waited for its code: if that is still missing, the app shows without the greeting.
  const [isThematic] = useState(() => show && SplashOverlay.isLoaded());
  const { experimentsLoading } = useFeatures();
  const [isPlaying, setPlaying] = useState(isThematic);
  const [isOver, setOver] = useState(false);
  if (!isOver && !isPlaying && !experimentsLoading) setOver(true);

  const complete = useCallback(() => setPlaying(false), []);
  useHideSplash();

  return (
    <>
      {children}
      {isOver ? null : <SplashCover isGreeting={isThematic} onCompleted={complete} />}
    </>
  );
});
