import { memo, useCallback, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useHideSplash } from '@/core/hooks';
import { lazyPart } from '@/core/lazyParts';
import { Colors } from '@/core/theme';
import { useFeatures } from '@/core/toggles';

import { useIsLate } from '../start/LateLoading';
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
  /** Greets at once. Otherwise it plays only when there is more than a moment to wait. */
  isGreeting: boolean;
  onCompleted: () => void;
}

/** Covers the app in the colour of the launch screen until the animation plays. */
function SplashCover({ isGreeting, onCompleted }: Props) {
  const isLate = useIsLate();
  return isGreeting || isLate ? <SplashOverlay onCompleted={onCompleted} /> : <Cover />;
}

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
