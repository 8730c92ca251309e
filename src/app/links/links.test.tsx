import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { useAdjustGlobal } from '@/core/attribution';
import { SettingsProvider } from '@/core/settings';
import { store } from '@/core/store';
import { attributionControls } from '@/services/attribution/localAttribution';
import { linkControls } from '@/services/openedLinks/localLinks';
import { pushControls } from '@/services/pushMessaging/localPushMessaging';
import { recordedCalls } from '@/services/recording';

import { opened } from '../../../jest/screenNavigation';

import { useAppDeeplinks } from './useAppDeeplinks';
import { usePairingDeeplinks } from './usePairingDeeplinks';

jest.mock('@/navigation/routes', () => jest.requireActual('../../../jest/screenNavigation'));

const App = ({ children }: { children: ReactNode }) => (
  <SettingsProvider>
    <Provider store={store}>{children}</Provider>
  </SettingsProvider>
);
const start = (hook: () => void) => renderHook(hook, { wrapper: App });
const openApp = (link: string) => act(() => linkControls.open(link));
const keptCode = () => store.getState().deferred.partnerPairingCode;

test('each link opens its screen once, also the one that started the app before anybody signed in', async () => {
  openApp('twained://quiz/first');
  start(usePairingDeeplinks);
  openApp('twained://pairing?campaign=mail&pairing_code=ABC');
  expect(keptCode()).toBe('ABC');
  expect(opened).toEqual([]);

  const { unmount } = start(useAppDeeplinks);
  const waiting = [
    ['goToQuizIntro', 'first', 'push'],
    ['goToPairing', 'push', 'ABC'],
  ];
  expect(opened).toEqual(waiting);

  unmount();
  openApp('twained://tip/second');
  start(useAppDeeplinks);
  openApp('twained://tip/second');
  const tip = ['goToExercise', 'second', 'push'];
  expect(opened).toEqual([...waiting, tip, tip]);

  opened.length = 0;
  act(() => pushControls.click('twained://us'));
  act(() => pushControls.click());
  expect(opened).toEqual([['goToUsTab', 'profile']]);
});

test('the link that led to the install leaves its code before anybody signs in', () => {
  attributionControls.deferLink('twained://pairing?campaign=mail&pairing_code=DEF');
  start(useAdjustGlobal);
  expect(keptCode()).toBe('DEF');
  openApp('twained://us');
  expect(recordedCalls('attribution').at(-1)).toMatchObject({
    operation: 'reportOpenedLink',
    inputs: ['twained://us'],
  });
});
