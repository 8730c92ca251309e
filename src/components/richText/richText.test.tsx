import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking, StyleSheet } from 'react-native';

import { initI18n } from '@/core/texts';
import { Colors } from '@/core/theme';

import { HtmlLabel } from './HtmlLabel';
import { HtmlView } from './HtmlView';

beforeAll(() => initI18n());

const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

describe('HtmlLabel', () => {
  test('renders one text with a style for each tag', () => {
    render(
      <HtmlLabel caption1 white tr="challenges.detail_remaining_days" trOptions={{ days: 3 }} />,
    );
    expect(screen.getByText('Ends in 3 days')).toBeTruthy();
    expect(styleOf('Ends in 3 days')).toMatchObject({ fontSize: 14, color: Colors.light });
    expect(styleOf('3 days')).toEqual({ fontFamily: 'System', fontWeight: 'bold' });
  });

  test('applies the colour only to struck-through text, and decodes entities', () => {
    render(<HtmlLabel color="red">{'Tom &amp; Jo <3 <strike>old</strike>'}</HtmlLabel>);
    expect(styleOf('old').color).toBe('red');
    expect(styleOf('Tom & Jo <3 old').color).toBe(Colors.textColor);
  });
});

describe('HtmlView', () => {
  const DOCUMENT = `
    <style>p { margin: 0 }</style>
    <h1>Terms</h1>
    <p>Read the
       <a href="https://example.org/a">whole <b>text</b></a>, or <a href="javascript:alert(1)">none</a>.</p>
    <ol> <li>First</li> <li><p>Second</p><ul><li>Inner</li></ul></li> </ol>
    <table><tbody><tr><td>Monday</td><td><p>Walk</p></td></tr></tbody></table>
    Loose text`;

  test('renders a document with numbered lists and a table', () => {
    render(<HtmlView content={DOCUMENT} />);
    ['Terms', 'First', 'Second', 'Inner', 'Monday', 'Walk', 'Loose text', '1', '2', '•'].forEach(
      text => expect(screen.getByText(text, { includeHiddenElements: true })).toBeTruthy(),
    );
    expect(screen.getByText('Read the whole text, or none.')).toBeTruthy();
    expect(screen.queryByText(/margin|^\s*$/)).toBeNull();
  });

  test('opens links, but never runs scripts', () => {
    const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
    render(<HtmlView content={DOCUMENT} />);
    fireEvent.press(screen.getByText('whole text'));
    fireEvent.press(screen.getByText('none'));
    expect(open.mock.calls).toEqual([['https://example.org/a']]);
  });
});
