import { StyleSheet } from 'react-native';

import { parseInline, toInlineString, type InlineStyle } from './parseInline';

import { Colors, Styles, withAlpha } from '..';

const report = jest.spyOn(console, 'error').mockImplementation();
beforeEach(() => report.mockClear());

const fill = { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0 };

test.each<[InlineStyle, object]>([
  ['mh:20 mt:10', { marginHorizontal: 20, marginTop: 10 }],
  ['mt:-4 o:0.15 h:50%', { marginTop: -4, opacity: 0.15, height: '50%' }],
  ['bg:@backgroundColor', { backgroundColor: Colors.backgroundColor }],
  ['bg:@tertiaryColor/25 jc:flex-start', { backgroundColor: withAlpha(Colors.tertiaryColor, 0.25), justifyContent: 'flex-start' }], // prettier-ignore
  ['bg:@light/5', { backgroundColor: 'rgba(255, 255, 255, 0.05)' }],
  ['bg:@light/100', { backgroundColor: 'rgb(255, 255, 255)' }],
  ['bg:@noRole/1', { backgroundColor: 'transparent' }],
  ['bg:@noRole', { backgroundColor: undefined }],
  ['@top pt:10', { position: 'absolute', top: 0, left: 0, right: 0, paddingTop: 10 }],
  ['@abs t:8: l:5', { ...fill, top: 8, left: 5 }],
  ['t:8:', { top: 8 }],
  ['br:14 @lowShadow', { borderRadius: 14, ...Styles.lowShadow }],
  ['@bottomHair', { borderBottomWidth: StyleSheet.hairlineWidth }],
  ['bbc:rgba(1, 2, 3, 0.5) ai:center', { borderBottomColor: 'rgba(1,2,3,0.5)', alignItems: 'center' }], // prettier-ignore
  ['bbc:rgb(1, 2, 3)', { borderBottomColor: 'rgb(1,2,3)' }],
  ['m:0 m:10', { margin: 10 }],
  [{ 'bg:@primaryColorLight': false }, {}],
  [['pb:30', { 'mr:20': true, 'ml:20': false }], { paddingBottom: 30, marginRight: 20 }],
  ['', {}],
  [undefined, {}],
])('parses %j without an error', (inline, style) => {
  expect(parseInline(inline)).toEqual(style);
  expect(report).not.toHaveBeenCalled();
});

test.each<[InlineStyle, object, string]>([
  ['m:1  p:2', { margin: 1, padding: 2 }, "A space was found but there's no key"],
  [' m:2', { margin: 2 }, "A space was found but there's no key"],
  ['mb: p:20', { padding: 20 }, "A space was found but there's no value for mb"],
  ['xyz:1 m:10', { margin: 10 }, 'No style mapping found for xyz'],
  ['@nothing m:11', { margin: 11 }, 'No handler found for keyword nothing'],
  ['mr:10 mr:20', { marginRight: 20 }, 'Duplicated style mr - marginRight. Will be overwritten.'],
])('in %j, ignores the invalid part and reports it once', (inline, style, message) => {
  expect(parseInline(inline)).toEqual(style);
  parseInline(inline);
  expect(report.mock.calls).toEqual([[message, inline]]);
});

test('extra styles override the parsed ones, without changing the cached style', () => {
  const shared = parseInline('m:3 p:3');
  const extras = [{ margin: 4 }, undefined, [{ padding: 5 }]];
  expect(parseInline('m:3 p:3', ...extras)).toEqual({ margin: 4, padding: 5 });
  expect(parseInline('m:3 p:3', undefined)).toBe(shared);
  expect(shared).toEqual({ margin: 3, padding: 3 });
  expect(parseInline(false, { margin: 6 })).toEqual({ margin: 6 });
});

test('keeps recently used styles in the cache', () => {
  const shared = parseInline('m:7');
  for (let width = 0; width < 1000; width++) {
    parseInline(`w:${width}`);
    if (width % 250 === 0) expect(parseInline('m:7')).toBe(shared);
  }
});

test.each<[InlineStyle, string | undefined]>([
  [{ ' bg:@line ': true, 'm:1': true }, 'bg:@line m:1'],
  [[' pb:30', { 'mr:20': true }], 'pb:30 mr:20'],
  [['pb:30', undefined, ['ml:1', 'mr:1']], 'pb:30 ml:1 mr:1'],
  [undefined, undefined],
])('joins %j into one text', (inline, text) => {
  expect(toInlineString(inline)).toBe(text);
});
