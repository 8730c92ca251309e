import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { clearRequestCache } from '@/core/cache';
import { renderScreen } from '@tests/renderScreen';
import { restService } from '@tests/restService';

import { NotificationPreferences } from './NotificationPreferences';

jest.mock('@/core/logging');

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

test('of two quick changes, reverts only the refused one', async () => {
  const ann = await signIn('ann');
  await ann.call('PATCH', '/user/consent', { consent: true });
  service().faults.inject({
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

test('after several quick presses, a switch shows the state that the service has', async () => {
  const ann = await signIn('ann');
  const path = '/crm/userSubscriptions/{id}/unsubscribe';
  service().faults.inject({ path, delayMs: 200 });
  renderScreen(NotificationPreferences);
  const [first] = await screen.findAllByRole('switch');
  fireEvent(first!, 'valueChange', false);
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  fireEvent(first!, 'valueChange', true);
  await act(() => new Promise(resolve => setTimeout(resolve, 400)));
  expect(switches()[0]).toBe(true);
  expect((await ann.call('GET', '/crm/userSubscriptions')).data).toContain('1');
});

test('shows what the service has when the reply to a change is lost', async () => {
  const ann = await signIn('ann');
  const path = '/crm/userSubscriptions/{id}/unsubscribe';
  service().faults.inject({ path, loseReply: true, times: 3 });
  renderScreen(NotificationPreferences);
  const [first] = await screen.findAllByRole('switch');
  fireEvent(first!, 'valueChange', false);
  await screen.findByText('Oops!');
  expect((await ann.call('GET', '/crm/userSubscriptions')).data).not.toContain('1');
  await waitFor(() => expect(switches()[0]).toBe(false));
});
