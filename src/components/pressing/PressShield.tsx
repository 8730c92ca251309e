import { StyleSheet, View } from 'react-native';

import { useHasArrived } from './useHasArrived';

interface Props {
  /** Whether the page, dialog or screen that the shield covers is the current one. */
  isVisible: boolean;
  /** Whether it can be pressed at once when it is first rendered. */
  wasThere?: boolean;
}

/**
 * Takes the presses on its parent until that has been visible long enough to be pressed on purpose: the second
 * tap of a double tap was meant for what was there before.
 */
export const PressShield = ({ isVisible, wasThere = isVisible }: Props) =>
  useHasArrived(isVisible, wasThere) ? null : (
    <View testID="press_shield" aria-hidden style={styles.shield} />
  );

const styles = StyleSheet.create({
  // In browsers "auto" is needed, as the view would otherwise let presses through like its parents.
  shield: { ...StyleSheet.absoluteFill, zIndex: 10, pointerEvents: 'auto' },
});
