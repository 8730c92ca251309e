import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { SettingsProvider, defaultSettings } from '@/core/settings';
import { initI18n } from '@/core/texts';
import { Colors, Typography } from '@/core/theme';

import { Label, type LabelProps } from './Label';

beforeAll(() => initI18n());

const presets = Typography(Colors);
const styleOf = (props: LabelProps) => {
  render(<Label {...props}>text</Label>);
  return StyleSheet.flatten(screen.getByText('text').props.style);
};

test.each<[string, LabelProps, object]>([
  ['the small caption without a preset', {}, presets.caption2],
  ['the last preset that is set', { body: true, title2Bold: true }, presets.title2Bold],
  ['no preset that is switched off', { title1: true, body: false }, presets.title1],
  ['a colour over its flags', { white: true, color: 'red', dark: true }, { color: 'red' }],
  ['dark over lightest', { dark: true, lightest: true }, { color: Colors.dark }],
  ['a weight over bold', { bold: true, weight: '500' }, { fontWeight: '500' }],
  ['inline over flags', { right: true, inline: 'ta:center' }, { textAlign: 'center' }],
  ['style over inline', { inline: 'c:red', style: { color: 'blue' } }, { color: 'blue' }],
])('draws %s', (_, props, expected) => {
  expect(styleOf(props)).toMatchObject(expected);
});

test.each<[string, LabelProps, string | null]>([
  ['a translation before its children', { tr: 'misc.edit', children: 'x' }, 'Edit'],
  ['a list of texts', { children: ['a', 1, 'b'] }, 'a1b'],
  ['the number 0', { children: 0 }, '0'],
  ['nothing for a single element', { children: <Label>inner</Label> }, null],
  ['nothing without content', {}, null],
])('shows %s', (_, props, text) => {
  render(<Label testID="label" {...props} />);
  if (text === null) expect(screen.toJSON()).toBeNull();
  else expect(screen.getByTestId('label')).toHaveTextContent(text);
});

test('changes texts, but not numbers, with pseudolocalisation', () => {
  render(
    <SettingsProvider initialState={{ ...defaultSettings, pseudolocalizationEnabled: true }}>
      <Label>Hi, mate 1</Label>
      <Label>{42}</Label>
    </SettingsProvider>,
  );
  expect(screen.getByText('Ĥî, ɱåååţééé 1')).toBeTruthy();
  expect(screen.getByText('42')).toBeTruthy();
});
