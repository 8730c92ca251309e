import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

import { dev } from '@/lib/config';

/**
 * Lets touches through the empty areas of layout boxes. Left out in development builds, so that
 * the inspector can select the boxes.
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

/** Splits a flat style into one for a container (its position) and one for its content. Both stretch. */
export const extractContainerStyle = <Style extends ViewStyle | TextStyle | ImageStyle>(
  style: Style,
): [outer: Style, inner: Style] => [
  pick(style, key => placementKeys.has(key) || flexKeys.has(key)),
  pick(style, key => !placementKeys.has(key)),
];
