import { StyleSheet, View } from 'react-native';

import { Colors } from '@/core/theme';

import { useIsLate } from '../start/useIsLate';
import { SplashOverlay } from './SplashOverlay';

/** Plays only when there is more than a moment to wait; until then not even its code is needed. */
export const LateSplash = ({ onCompleted }: { onCompleted: () => void }) =>
  useIsLate() ? <SplashOverlay onCompleted={onCompleted} /> : <View style={styles.cover} />;

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.primaryColor },
});
