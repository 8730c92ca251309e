import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { identityService } from '@/services/identity';
import { restart } from '@/services/restart';
import { anError } from '@tests/builders/failures';
import { renderScreen } from '@tests/renderScreen';
import { restService } from '@tests/restService';

import { DeleteAccount } from './DeleteAccount';

jest.mock('@/core/logging');
jest.mock('@/services/restart', () => ({ restart: jest.fn(async () => undefined) }));

const { service, signIn } = restService();

async function requestDeletion() {
  await signIn('ann');
  service().faults.inject({ method: 'DELETE', path: '/authV2/account', status: 401, times: 2 });
  renderScreen(DeleteAccount);
  fireEvent(await screen.findByRole('switch'), 'valueChange', true);
  fireEvent.press(screen.getAllByText('Delete account').at(-1)!);
}

test('a refused token doesn’t mean that the account was deleted', async () => {
  jest.spyOn(identityService, 'getToken').mockResolvedValue('token');
  await requestDeletion();
  await screen.findByText('There was an error with the request');
  expect(restart).not.toHaveBeenCalled();
});

test('signs the user out if an earlier attempt has deleted the account', async () => {
  jest.spyOn(identityService, 'getToken').mockRejectedValue(anError('auth/user-token-expired'));
  await requestDeletion();
  await waitFor(() => expect(restart).toHaveBeenCalled());
});
