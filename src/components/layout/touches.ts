import { StyleSheet } from 'react-native';

/** Touch modes. Browsers take "box-none" from a style sheet only, not from a style written in place. */
export const touches = StyleSheet.create({
  auto: { pointerEvents: 'auto' },
  none: { pointerEvents: 'none' },
  'box-none': { pointerEvents: 'box-none' },
  'box-only': { pointerEvents: 'box-only' },
});
