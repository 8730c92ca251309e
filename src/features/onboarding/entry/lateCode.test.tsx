import { act, screen } from '@testing-library/react-native';

import { FORGET_USER, store } from '@/core/store';
import { sleep } from '@/lib/utils';
import { wipeDevice } from '@tests/device';
import { renderScreen } from '@tests/renderScreen';
import { rememberSignIn, restService } from '@tests/restService';

import { member } from '../../../../server/testing/visitor';
import { OnboardingSwiper } from '../OnboardingNavigation';

jest.mock('@/core/logging');
jest.mock('../sequence/OnboardingScreens', () => {
  throw new Error('The network is gone');
});

const { service } = restService();

test('signed-in users can’t go back to the welcome page while the next page loads', async () => {
  wipeDevice();
  store.dispatch({ type: FORGET_USER });
  await member(service(), 'ann');
  rememberSignIn('ann');
  renderScreen(OnboardingSwiper, undefined, { settings: { isFirstOpen: false } });
  await screen.findByLabelText('Loading');
  // The page has slid in by then.
  await act(() => sleep(500));
  expect(screen.queryByLabelText('Back')).toBeNull();
});
