import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import type * as ReactNative from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { darken, lighten, Typographies, Typography, useAppTheme, useViewport, withAlpha } from '.';

test.each([
  [withAlpha('rgb(133, 127, 240)', 0.25), 'rgba(133, 127, 240, 0.25)'],
  [withAlpha('#ff0000', 0.2), 'rgba(255, 0, 0, 0.2)'],
  [withAlpha('#f008', 1), 'rgb(255, 0, 0)'],
  [withAlpha('hsl(0, 100%, 50%)', 0.5), 'rgba(255, 0, 0, 0.5)'],
  [withAlpha('white', 0), 'rgba(255, 255, 255, 0)'],
  [withAlpha(undefined, 0.01), 'transparent'],
  [withAlpha('no colour', 0.5), 'transparent'],
  [lighten('rgb(153, 153, 153)', 0.5), 'rgb(230, 230, 230)'],
  [lighten('hsl(120, 50%, 80%)', 0.5), 'rgb(255, 255, 255)'],
  [darken('rgba(200, 200, 200, 0.5)'), 'rgba(190, 190, 190, 0.5)'],
])('returns the colour %s', (changed, expected) => {
  expect(changed).toBe(expected);
});

const onDevice = (frame: { width: number; height: number }, top: number) => ({
  wrapper: ({ children }: { children: ReactNode }) => (
    <SafeAreaProvider
      initialMetrics={{
        frame: { x: 0, y: 0, ...frame },
        insets: { top, bottom: 0, left: 0, right: 0 },
      }}
    >
      {children}
    </SafeAreaProvider>
  ),
});

test.each([
  [320, 0, { cardRatio: 1.5227, headerHeight: 258, shortHeaderRatio: 1.9947 }, 85],
  [414, 44, { cardRatio: 1.7, headerHeight: 280, usTabHeight: 220.9231 }, 100],
])(
  'calculates the sizes for a window with a width of %d and an inset of %d',
  (width, top, dimensions, hundred) => {
    const device = onDevice({ width, height: 700 }, top);
    const { result, rerender } = renderHook(useAppTheme, device);
    const first = result.current;
    expect(first.dimensions).toMatchObject(dimensions);
    rerender({});
    expect(result.current).toBe(first);
    const { normalizeWidth } = renderHook(useViewport, device).result.current;
    expect(normalizeWidth(100)).toBe(hundred);
  },
);

test('each text preset has its own style in the given colour', () => {
  const presets = Typography({ textColor: 'red' });
  expect(Object.keys(presets)).toHaveLength(21);
  expect(presets[Typographies.title2Bold]).toEqual({
    fontStyle: 'normal',
    color: 'red',
    fontSize: 22,
    fontFamily: 'System',
    fontWeight: 'bold',
    lineHeight: 28,
    letterSpacing: -0.26,
  });
  expect(presets.caption2Italic).toMatchObject({ fontStyle: 'italic', fontWeight: 'normal' });
});

/** Reads from the theme as an Android phone with a window of this height loads it. */
const onAndroid = (height: number, read: (theme: typeof import('.')) => unknown) => {
  let result: unknown;
  jest.isolateModules(() => {
    const native = jest.requireActual<typeof ReactNative>('react-native');
    Object.assign(native.Platform, { OS: 'android' });
    Object.assign(native.StatusBar, { currentHeight: 24 });
    const window = { width: 360, height, scale: 2, fontScale: 1 };
    jest.spyOn(native.Dimensions, 'get').mockReturnValue(window);
    result = read(jest.requireActual<typeof import('.')>('.'));
  });
  return result;
};

test('type is smaller on a short Android screen, but never larger', () => {
  const read = ({ fontSize, letterSpacing }: typeof import('.')) => [
    fontSize(17),
    fontSize(10),
    letterSpacing(-0.43),
  ];
  expect([onAndroid(640, read), onAndroid(900, read)]).toEqual([
    [16, 9, 0],
    [17, 10, 0],
  ]);
});

test('Android has its own fonts and shadows', () => {
  expect(
    onAndroid(900, ({ fontFamily, Styles, withElevation }) => [
      fontFamily(),
      ...(['bold', '600', '200', '800'] as const).map(fontFamily),
      Styles.cardShadow,
      Styles.btnShadow,
      withElevation(4),
    ]),
  ).toEqual([
    { fontFamily: 'sans-serif', fontWeight: 'normal' },
    { fontFamily: 'sans-serif', fontWeight: 'bold' },
    { fontFamily: 'sans-serif-medium', fontWeight: 'normal' },
    { fontFamily: 'sans-serif-thin', fontWeight: 'normal' },
    { fontFamily: 'sans-serif', fontWeight: 'bold' },
    { elevation: 3 },
    {},
    { elevation: 4 },
  ]);
});
