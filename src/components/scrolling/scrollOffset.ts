import type { ViewProps, ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

/** How far a page has scrolled. It changes without rerendering the page. */
export type ScrollOffset = Pick<
  SharedValue<number>,
  'get' | 'set' | 'addListener' | 'removeListener'
>;

export interface MovingViewProps extends ViewProps {
  y: ScrollOffset;
  /** The style at an offset. Has to be a memoised worklet. */
  styleAt: (offset: number) => ViewStyle;
}
