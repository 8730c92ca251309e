import DateTimePicker from '@react-native-community/datetimepicker';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { setHours } from 'date-fns/setHours';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';

import { store } from '@/core/store';
import { initI18n } from '@/core/texts';

import { InputDatePicker, InputPicker } from './InputPicker';
import { TextPicker } from './TextPicker';

beforeAll(() => initI18n());
beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 0, 15) }));
afterEach(() => jest.useRealTimers());

/** In steps, because each render may start the next timer. */
const settle = () => {
  for (let step = 0; step < 20; step += 1) act(() => void jest.advanceTimersByTime(50));
};
const press = (name: string | RegExp, role = 'button') => {
  fireEvent.press(screen.getByRole(role, { name }));
  settle();
};
const choose = (name: string) => press(name, 'radio');
const show = (element: ReactElement) =>
  render(element, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });

describe('InputDatePicker', () => {
  const wheels = () => screen.UNSAFE_getByType(DateTimePicker).props;

  test.each([
    ['18 years ago for a birth date', { age: true }, new Date(2009, 0, 15)],
    ['2 years ago otherwise', {}, new Date(2025, 0, 15)],
    ['at its last date', { maximumDate: new Date(2010, 0, 15) }, new Date(2010, 0, 15)],
    ['at its value', { value: new Date(1990, 4, 6), age: true }, new Date(1990, 4, 6)],
  ])('opens %s, at noon', (_, props, date) => {
    show(<InputDatePicker {...props} onChange={jest.fn()} placeholder="Birthday" />);
    press(/Birthday/);
    expect(wheels().value).toEqual(setHours(date, 12));
  });

  test('reports a date only after it was confirmed', () => {
    const onChange = jest.fn();
    show(<InputDatePicker onChange={onChange} placeholder="Birthday" />);
    const turn = (date: Date) => act(() => wheels().onValueChange({}, date));

    press('Birthday');
    turn(new Date(2020, 1, 1));
    press('Cancel');
    expect(onChange).not.toHaveBeenCalled();

    press('Birthday');
    turn(new Date(2021, 1, 1));
    press('Confirm');
    expect(onChange.mock.calls).toEqual([[new Date(2021, 1, 1)]]);
    expect(screen.queryByText('Confirm')).toBeNull();
  });
});

describe('TextPicker', () => {
  test('reports the index of the chosen option and closes', () => {
    const onSelected = jest.fn();
    const options = ['Together', 'Apart', 'Other'];
    show(<TextPicker options={options} selected={2} onSelected={onSelected} />);
    press('Other');
    expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(1);
    choose('Apart');
    expect(onSelected.mock.calls).toEqual([[1]]);
    expect(screen.queryByText('Apart')).toBeNull();
  });
});

describe('InputPicker', () => {
  test('reports the whole option, with its other fields', () => {
    const onSelect = jest.fn();
    const options = [
      { text: 'Yes', id: 7 },
      { text: 'No', id: 8 },
    ];
    show(
      <InputPicker
        options={options}
        value={options[0]}
        onSelect={onSelect}
        placeholder="Children"
      />,
    );
    press('Children, Yes');
    choose('No');
    expect(onSelect.mock.calls).toEqual([[{ text: 'No', id: 8 }]]);
  });
});
