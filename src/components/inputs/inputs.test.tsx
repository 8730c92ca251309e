import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { Text, type TextInput as PlatformTextInput } from 'react-native';

import { initI18n } from '@/core/texts';

import { PasswordInput } from './PasswordInput';
import { SearchTextInput } from './SearchTextInput';
import { TextInput } from './TextInput';

const HINT = 'At least 6 characters, 1 uppercase letter, 1 number';

beforeAll(() => initI18n());

describe('TextInput', () => {
  test('focuses the next field on the return key', () => {
    const next = createRef<PlatformTextInput>();
    const first = jest.fn();
    render(
      <>
        <TextInput placeholder="E-mail" next={next} onSubmitEditing={first} />
        <TextInput placeholder="Name" ref={next} />
      </>,
    );
    const focus = jest.spyOn(next.current!, 'focus');
    fireEvent(screen.getByLabelText('E-mail'), 'submitEditing');
    expect(first).toHaveBeenCalled();
    expect(focus).toHaveBeenCalled();
  });

  test('shows an error only with `showInputLabel`', () => {
    const view = render(<TextInput errorTr="accounts.invalid_password_title" />);
    expect(screen.queryByText('Invalid password')).toBeNull();
    view.rerender(<TextInput errorTr="accounts.invalid_password_title" showInputLabel />);
    expect(screen.getByText('Invalid password')).toBeTruthy();
  });

  test('formats the text with its mask, and reports it so', () => {
    const onChangeText = jest.fn();
    render(<TextInput placeholder="Code" mask="[___]{-}[___]" onChangeText={onChangeText} />);
    fireEvent.changeText(screen.getByLabelText('Code'), 'abc12');
    expect(onChangeText).toHaveBeenLastCalledWith('abc-12');
    expect(screen.getByDisplayValue('abc-12')).toBeTruthy();
  });
});

describe('PasswordInput', () => {
  test.each([
    ['an empty one', { value: '' }, false],
    ['a weak one', { value: 'abc' }, true],
    ['a good one', { value: 'Abcde1', valid: true }, false],
    ['a weak one where the form says it itself', { value: 'abc', disableWarning: true }, false],
  ])('shows the rule for passwords with %s', (_, props, hinted) => {
    render(<PasswordInput {...props} />);
    expect(screen.queryAllByText(HINT)).toHaveLength(hinted ? 1 : 0);
  });

  test('can show the password if there is one', () => {
    const view = render(<PasswordInput placeholder="Password" value="" />);
    const isHidden = () => screen.getByLabelText('Password').props.secureTextEntry;
    fireEvent.press(screen.getByLabelText('Show password'));
    expect(isHidden()).toBe(true);

    view.rerender(<PasswordInput placeholder="Password" value="Abcde1" />);
    fireEvent.press(screen.getByLabelText('Show password'));
    expect(isHidden()).toBe(false);
  });
});

describe('SearchTextInput', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const pass = (ms: number) => act(() => void jest.advanceTimersByTime(ms));

  test('searches once after several quick changes, and not after the text was cleared', () => {
    const onSearch = jest.fn();
    const onClear = jest.fn();
    render(<SearchTextInput placeholder="Search" onSearch={onSearch} onClear={onClear} />);
    const field = screen.getByLabelText('Search');

    fireEvent.changeText(field, 'tru');
    pass(200);
    fireEvent.changeText(field, 'trust');
    pass(399);
    expect(onSearch).not.toHaveBeenCalled();
    pass(1);
    expect(onSearch.mock.calls).toEqual([['trust']]);

    fireEvent.changeText(field, 'trusted');
    fireEvent.press(screen.getByTestId('search_clear_cta'));
    pass(1000);
    expect(onClear).toHaveBeenCalledTimes(1);
    expect(onSearch).toHaveBeenCalledTimes(1);
    expect(screen.queryByTestId('search_clear_cta')).toBeNull();
  });

  test('keeps what is typed during a search, and shows a term that is chosen elsewhere', () => {
    const searches: string[] = [];
    function Search() {
      const [term, setTerm] = useState('');
      const search = (text: string) => {
        searches.push(text);
        setTerm(text);
      };
      return (
        <>
          <SearchTextInput placeholder="Search" defaultValue={term} onSearch={search} />
          <Text onPress={() => setTerm('tru')}>Suggestion</Text>
        </>
      );
    }
    render(<Search />);
    const field = screen.getByLabelText('Search');
    fireEvent.changeText(field, 'tru');
    act(() => {
      jest.advanceTimersByTime(400);
      // Typed before the search has been drawn.
      field.props.onChangeText('trus');
    });
    pass(400);
    expect(searches).toEqual(['tru', 'trus']);

    fireEvent.changeText(field, 'money');
    fireEvent.press(screen.getByText('Suggestion'));
    pass(400);
    expect(field.props.value).toBe('tru');
    expect(searches).toEqual(['tru', 'trus']);
  });

  test('shows the default value and its changes, but isn’t emptied with it', () => {
    const onSearch = jest.fn();
    const view = render(<SearchTextInput onSearch={onSearch} defaultValue="trust" />);
    view.rerender(<SearchTextInput onSearch={onSearch} defaultValue="money" />);
    view.rerender(<SearchTextInput onSearch={onSearch} defaultValue="" />);
    pass(1000);
    expect(screen.getByDisplayValue('money')).toBeTruthy();
    expect(onSearch).not.toHaveBeenCalled();
  });
});
