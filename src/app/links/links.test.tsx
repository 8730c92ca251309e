import { act, renderHook } from '@testing-library/react-native';

import { cacheKeys } from '@/content/items';
import { ProfileApi } from '@/core/api';
import { useAdjustGlobal } from '@/core/attribution';
import { useApi } from '@/core/cache';
import { DeferredActionType, store } from '@/core/store';
import { attributionControls } from '@/services/attribution';
import { linkControls } from '@/services/openedLinks';
import { pushControls } from '@/services/pushMessaging';
import { recordedCalls } from '@/services/recording';
import { DataProviders } from '@tests/DataProviders';
import { opened } from '@tests/screenNavigation';

import { useAppDeeplinks, useDeeplinkRefresh } from './useAppDeeplinks';
import { usePairingDeeplinks } from './usePairingDeeplinks';

jest.mock('@/navigation/routes', () => jest.requireActual('@tests/screenNavigation'));

const start = <Result,>(hook: () => Result) => renderHook(hook, { wrapper: DataProviders });
const openApp = (link: string) => act(() => linkControls.open(link));
const keptCode = () => store.getState().deferred.partnerPairingCode;

test('opens the screen of each link once, also for links from before the sign-in', async () => {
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

test('ignores invitations from before the onboarding offered to pair, and opens later ones', () => {
  opened.length = 0;
  openApp('twained://pairing?campaign=mail&pairing_code=ABC');
  openApp('twained://tip/first');
  store.dispatch({ type: DeferredActionType.SetData, payload: { wasOffered: true } });
  start(useAppDeeplinks);
  expect(opened).toEqual([['goToExercise', 'first', 'push']]);
  openApp('twained://pairing?campaign=mail&pairing_code=ABC');
  expect(opened).toHaveLength(2);
});

test('stores the code of the link that led to the install, before the sign-in', () => {
  attributionControls.deferLink('twained://pairing?campaign=mail&pairing_code=DEF');
  start(useAdjustGlobal);
  expect(keptCode()).toBe('DEF');
  openApp('twained://us');
  expect(recordedCalls('attribution').at(-1)).toMatchObject({
    operation: 'reportOpenedLink',
    inputs: ['twained://us'],
  });
});

test.each([
  ['twained://daily_question/q1', cacheKeys.question('q1')],
  ['twained://quiz', cacheKeys.quiz()],
  ['twained://tip/t1', cacheKeys.exercise('t1')],
  ['twained://pack/p1/q1', cacheKeys.questionPack('p1')],
  ['twained://game/g1', cacheKeys.coupleGame('g1')],
])('refetches the item of %s', async (link, key) => {
  const getProfile = jest.spyOn(ProfileApi, 'get').mockResolvedValue({});
  const fetcher = jest.fn(async () => 'item');
  const { result } = start(() => {
    useApi(key, fetcher);
    return useDeeplinkRefresh();
  });
  await act(() => result.current(link));
  expect(fetcher).toHaveBeenCalledTimes(2);
  expect(getProfile).not.toHaveBeenCalled();
  await act(() => result.current('twained://us'));
  expect(getProfile).toHaveBeenCalledTimes(1);
  getProfile.mockClear();
});
