import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

import { dev } from '@/lib/config';

/**
 * The touch mode of boxes that only lay out: touches on their empty areas reach what lies beneath.
 * A development build leaves it out, so that the inspector can pick them.
 */
export const disablePointerEvents = dev() ? undefined : 'box-none';

/** The screen for which the layouts were drawn. */
export const STD_WIDTH = 375;
export const STD_HEIGHT = 667;
export const STD_AR = STD_WIDTH / STD_HEIGHT;

const placementKeys = new Set([
  'position',
  'top',
  'bottom',
  'left',
  'right',
  'zIndex',
  'margin',
  'marginBottom',
  'marginEnd',
  'marginHorizontal',
  'marginLeft',
  'marginRight',
  'marginStart',
  'marginTop',
  'marginVertical',
  'shadowColor',
  'shadowOpacity',
  'shadowRadius',
  'shadowOffset',
  'overflow',
  'alignSelf',
]);

const flexKeys = new Set(['flex', 'flexGrow', 'flexShrink', 'flexBasis', 'flexWrap']);

const pick = <Style extends object>(style: Style, keep: (key: string) => boolean) =>
  Object.fromEntries(Object.entries(style).filter(([key]) => keep(key))) as Style;

/** Splits a flat style between a container, which is placed, and its content; both stretch. */
export const extractContainerStyle = <Style extends ViewStyle | TextStyle | ImageStyle>(
  style: Style,
): [outer: Style, inner: Style] => [
  pick(style, key => placementKeys.has(key) || flexKeys.has(key)),
  pick(style, key => !placementKeys.has(key)),
];
