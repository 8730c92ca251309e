import { renderHook, waitFor } from '@testing-library/react-native';

import { ProfileActions, store } from '@/core/store';
import { moveTo } from '@tests/appState';
import { DataProviders } from '@tests/DataProviders';
import { rememberSignIn, restService } from '@tests/restService';

import { member } from '../../../../server/testing/visitor';
import { useUserRefresh } from '.';

jest.mock('@/core/logging');

const { service, signIn } = restService();
const profile = () => store.getState().profile;

test('who comes back learns that the partner has left', async () => {
  rememberSignIn('ann');
  const ann = await signIn('ann');
  const ben = await member(service(), 'ben', 'Ben');
  await ann.call('POST', '/pairing', { pairingCode: ben.pairingCode });
  store.dispatch({ type: ProfileActions.REPLACE_PROFILE, payload: await ann.profile() });
  expect(profile()).toMatchObject({ pairingCompleted: true, partnerName: 'Ben' });

  renderHook(useUserRefresh, { wrapper: DataProviders });
  await ben.call('DELETE', '/pairing', { reason: 'unknown' });
  moveTo('background', 'active');
  await waitFor(() => expect(profile().pairingCompleted).toBe(false));
  expect(profile().partnerName).toBeUndefined();
  expect(profile().partnerUserId).toBeFalsy();
});
