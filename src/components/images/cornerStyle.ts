import type { FlatStyle } from '@/core/theme';

const cornerKeys = [
  'borderRadius',
  'borderTopEndRadius',
  'borderTopLeftRadius',
  'borderTopRightRadius',
  'borderTopStartRadius',
  'borderBottomEndRadius',
  'borderBottomLeftRadius',
  'borderBottomRightRadius',
  'borderBottomStartRadius',
] as const;

/** The rounded corners alone: the picture repeats those of the frame around it. */
export const cornerStyle = (style: FlatStyle) =>
  Object.fromEntries(cornerKeys.filter(key => key in style).map(key => [key, style[key]])) as Pick<
    FlatStyle,
    (typeof cornerKeys)[number]
  >;
