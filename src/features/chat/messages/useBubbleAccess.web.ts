import type { GestureResponderEvent, PressableProps } from 'react-native';

interface Options {
  /** Who wrote what, and when. */
  label: string | undefined;
  moreLabel: string;
  /** Opens what the message shows; nothing for mere words. */
  open?: () => void;
  /** Brings up what can be done with the message. */
  more?: () => void;
}

export type BubbleAccess = (options: Options) => PressableProps;

/** A finger or mouse has a place on the screen; keys and screen readers press without one. */
const isWithoutPointer = ({ nativeEvent }: GestureResponderEvent) =>
  !(nativeEvent as unknown as MouseEvent).detail;

/** Words are a button that brings up the actions. What holds buttons of its own can't be one. */
export const useBubbleAccess: BubbleAccess = ({ label, open, more }) => ({
  role: open || !more ? 'group' : 'button',
  accessibilityLabel: label,
  onPress(event) {
    if (!open && isWithoutPointer(event)) more?.();
  },
  ...{
    onContextMenu(event: MouseEvent) {
      if (!more) return;
      event.preventDefault();
      more();
    },
  },
});
