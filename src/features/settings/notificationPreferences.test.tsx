import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { clearRequestCache } from '@/core/cache';
import { renderScreen } from '@tests/renderScreen';
import { restService } from '@tests/restService';

import { NotificationPreferences } from './NotificationPreferences';

jest.mock('@/core/logging');
jest.mock('@/core/identity', () => ({
  ...jest.requireActual('@/core/identity'),
  initApiAuth: async () => undefined,
}));

const { service, signIn } = restService();
beforeEach(() => clearRequestCache());

/** The state of the first three switches. */
function switches() {
  const on = screen.queryAllByRole('switch', { checked: true });
  return screen
    .getAllByRole('switch')
    .map(one => on.includes(one))
    .slice(0, 3);
}

test('of two mails switched off quickly, the refused one alone comes back', async () => {
  const ann = await signIn('ann');
  service().faults.order({
    path: '/crm/userSubscriptions/{id}/unsubscribe',
    status: 400,
    delayMs: 200,
  });
  renderScreen(NotificationPreferences);
  const [first, second] = await screen.findAllByRole('switch');
  fireEvent(first!, 'valueChange', false);
  fireEvent(second!, 'valueChange', false);
  expect(switches()).toEqual([false, false, true]);
  await screen.findByText('Oops!');
  await waitFor(() => expect(switches()).toEqual([true, false, true]));
  expect((await ann.call('GET', '/crm/userSubscriptions')).data).toEqual(['1', '3', '4']);
});
