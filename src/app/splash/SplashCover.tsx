import { StyleSheet, View } from 'react-native';

import { lazyPart } from '@/core/lazyParts';
import { Colors } from '@/core/theme';

import { useIsLate } from '../start/useIsLate';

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
export function SplashCover({ isGreeting, onCompleted }: Props) {
  const isLate = useIsLate();
  return isGreeting || isLate ? <SplashOverlay onCompleted={onCompleted} /> : <Cover />;
}
