import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { getSetting } from '@/core/settings';
import { buildSettings } from '@/lib/config';
import { renderScreen } from '@tests/renderScreen';

import { AccessGate, DebugDrawer } from './DebugDrawer';

const GuardedText = () => (
  <AccessGate>
    <Text>Guarded</Text>
  </AccessGate>
);

test.each([
  ['no code is set', undefined, '', false],
  ['the code set is too short', '1234', '1234', false],
  ['seven of eight digits are right', '12345678', '1234567', false],
  ['all are right', '12345678', '12345678', true],
])('opens the debug tools if %s: %s', async (_, code, typed, isOpen) => {
  buildSettings.DEBUG_DRAWER_ACCESS_CODE = code;
  renderScreen(GuardedText);
  const field = await screen.findByLabelText('Access code');
  // Typing a digit and deleting it again.
  fireEvent.changeText(field, '1');
  fireEvent.changeText(field, typed);
  expect(screen.queryByText('Guarded') !== null).toBe(isOpen);
});

test('the overrides for the age of the account replace each other', async () => {
  renderScreen(DebugDrawer);
  const press = async (name: string) =>
    fireEvent(await screen.findByLabelText(name), 'valueChange', true);
  await press('Override D0');
  await press('Override D8');
  expect([getSetting('overrideD0'), getSetting('overrideD8')]).toEqual([false, true]);
});
