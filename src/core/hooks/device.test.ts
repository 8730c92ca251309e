import { renderHook } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { ActionSheetContext, useEmailValidator, usePasswordValidator, useShowActionSheet } from '.';

test('an action sheet leaves out hidden options, adds “Cancel”, and runs the chosen option', () => {
  const openSheet = jest.fn();
  const insets = { top: 24, right: 0, bottom: 48, left: 0 };
  const wrapper = ({ children }: PropsWithChildren) =>
    createElement(
      SafeAreaInsetsContext,
      { value: insets },
      createElement(ActionSheetContext, { value: openSheet }, children),
    );
  const [take, choose, remove] = [jest.fn(), jest.fn(), jest.fn()];

  renderHook(useShowActionSheet, { wrapper }).result.current({
    title: 'Photo',
    options: [
      { title: 'Take', onPress: take },
      { title: 'Choose', onPress: choose, show: false },
      { title: 'Remove', onPress: remove, destructive: true },
    ],
  });
  const [sheet, onChoice] = openSheet.mock.lastCall;
  expect(sheet).toEqual({
    title: 'Photo',
    options: ['Take', 'Remove', 'Cancel'],
    cancelButtonIndex: 2,
    destructiveButtonIndex: 1,
    containerStyle: { paddingBottom: 48 },
  });
  [2, undefined, 1].forEach(onChoice);
  expect([take, choose, remove].map(fn => fn.mock.calls.length)).toEqual([0, 0, 1]);
});

test.each([
  ['ann@example.org', true],
  ["o'neil+twained@mail.example.co.uk", true],
  ['ann@example', false],
  ['ann example@example.org', false],
  ['ann@-example.org', false],
  ['@example.org', false],
  ['ann@example.org ', false],
  ['', false],
  [undefined, false],
])('the address %j is acceptable: %s', (email, isAcceptable) => {
  expect(renderHook(() => useEmailValidator(email)).result.current).toBe(isAcceptable);
});

test('refuses a missing password', () => {
  expect(usePasswordValidator(undefined)).toBe(false);
  expect(usePasswordValidator('Abc123')).toBe(true);
});
