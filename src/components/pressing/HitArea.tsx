import { StyleSheet, View } from 'react-native';
import type { Insets } from 'react-native';

/** Browsers know no hit slop: an empty layer that juts out takes the touches instead. */
export function HitArea({ slop }: { slop: Insets | number }) {
  const { top, right, bottom, left } =
    typeof slop === 'number' ? { top: slop, right: slop, bottom: slop, left: slop } : slop;
  const edges = {
    top: -(top ?? 0),
    right: -(right ?? 0),
    bottom: -(bottom ?? 0),
    left: -(left ?? 0),
  };
  return <View style={[styles.layer, edges]} />;
}

const styles = StyleSheet.create({ layer: { position: 'absolute' } });
