import { StyleSheet, type ViewStyle } from 'react-native';

import { Pressable, type PressableProps } from '../pressing/Pressable';

export const ButtonArea = ({
  rect: _rect,
  style,
  ...area
}: PressableProps & { rect?: boolean }) => (
  <Pressable {...area} button style={[styles.label, style]} />
);

// A double click would select the label.
const styles = StyleSheet.create({ label: { userSelect: 'none' } as ViewStyle });
