import { memo, useCallback, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useIsTakingLong } from '@/components';
import { useHideSplash } from '@/core/hooks';
import { lazyPart } from '@/core/lazyParts';
import { Colors } from '@/core/theme';
import { useFeatures } from '@/core/toggles';

import { useThematicSplash } from './useThematicSplash';

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.primaryColor },
});

const Cover = () => <View style={styles.cover} />;

export const SplashOverlay = lazyPart(
  () => import('./SplashOverlay').then(module => module.SplashOverlay),
  Cover,
);

interface Props {
  /** Plays the animation at once. Otherwise it only plays when loading takes a while. */
  isGreeting: boolean;
  onCompleted: () => void;
}

/** Covers the app in the colour of the launch screen until the animation plays. */
function SplashCover({ isGreeting, onCompleted }: Props) {
  const isLate = useIsTakingLong();
  return isGreeting || isLate ? <SplashOverlay onCompleted={onCompleted} /> : <Cover />;
}

/** Follows the platform's launch screen. Shown once, even if experiments are loaded again later. */
export const Splash = memo(function Splash({ children }: { children: ReactNode }) {
  const { show } = useThematicSplash();
  // The start has already waited for this code. If it is still missing, skip the animation.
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
