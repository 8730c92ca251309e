import { act, renderHook } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { ProfileApi } from '@/core/api';
import { DeferredActionType, store } from '@/core/store';
import { aFailure } from '@tests/builders/failures';
import { aProfile } from '@tests/builders/profile';
import { changeProfile, DataProviders } from '@tests/DataProviders';
import { opened } from '@tests/screenNavigation';

import { transformChatDataIntoDeeplink, useDeeplinkHandler, useDeeplinkNavigation } from '.';

jest.mock('@/lib/config', () => ({
  ...jest.requireActual<object>('@/lib/config'),
  ATTRIBUTION_LINK_BASE: 'https://links.example.org',
}));

jest.mock('@/core/logging');
jest.mock('../routes', () => jest.requireActual('@tests/screenNavigation'));

async function open(link: string) {
  const { result, unmount } = renderHook(useDeeplinkHandler, { wrapper: DataProviders });
  const hasOpened = await act(() => result.current(link));
  unmount();
  return hasOpened;
}

beforeEach(() => {
  opened.length = 0;
  changeProfile({ pairingCompleted: false });
});

const today = ['goToToday', { deepLinkMeta: undefined }];

test.each<[string, unknown[]]>([
  ['twained://daily_question/q1', ['goToQuestion', 'q1', 'push']],
  ['twained://daily_question', ['goToQuestion', undefined, 'push']],
  ['twained://quiz/q1?from=mail', ['goToQuizIntro', 'q1', 'push']],
  ['twained://quiz', ['goToQuizIntro', undefined, 'push']],
  ['twained://tip/t1', ['goToExercise', 't1', 'push']],
  ['twained://pack/p1', ['goToQuestionPack', 'p1', 'push']],
  ['twained://pack/p1/?from=mail', ['goToQuestionPack', 'p1', 'push']],
  ['twained://pack/p1/q1', ['goToPackQuestion', 'p1', { id: 'q1' }, 'push']],
  ['twained://game/g1', ['goToCoupleGame', 'g1', 'push']],
  ['twained://challenge/c1', ['goToChallenge', 'push']],
  ['twained://us', ['goToUsTab', 'profile']],
  ['twained://anniversary', ['goToSetAnniversary', 'push']],
  ['twained://about_you', ['goToAboutYouForm', 'push']],
  ['twained://about_your_relationship', ['goToAboutYourRelationshipForm', 'push']],
  ['twained://switch_language', ['goToSettingsSwitchLanguage', 'push']],
  ['twained://discuss', ['goToDiscuss']],
  ['twained://conversation_preferences', ['goToConversationPreferences']],
  [
    'twained://home/modal/connection_meter',
    ['goToToday', { deepLinkMeta: { modal: 'connection_meter' } }],
  ],
  ['twained://home/connection_meter', today],
  ['twained://something_new/1', today],
  ['https://links.example.org/a/tip/t1', ['goToExercise', 't1', 'push']],
  ['https://links.example.org', today],
  ['/tip/t1', ['goToExercise', 't1', 'push']],
  ['quiz/q1', ['goToQuizIntro', 'q1', 'push']],
  ['discuss', today],
  ['https://elsewhere.example.org/tip/t1', today],
  ['', today],
  // An id that would lead to a different address of the service is ignored.
  ['twained://daily_question/..', ['goToQuestion', undefined, 'push']],
  ['twained://pack/p1/..', ['goToQuestionPack', 'p1', 'push']],
])('%s opens its screen', async (link, expected) => {
  expect(await open(link)).toBe(true);
  expect(opened).toEqual([expected]);
});

test.each(['twained://tip', 'twained://pack', 'twained://game/', 'twained://tip/..'])(
  '%s opens nothing',
  async link => {
    expect(await open(link)).toBe(false);
    expect(opened).toEqual([]);
  },
);

test('opens other addresses outside of the app, if the system can', async () => {
  const canOpen = jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const links = ['https://www.example.org/twained://us', 'http://www.example.org', 'www.x.org'];
  for (const link of links) expect(await open(link)).toBe(true);
  expect(openURL.mock.calls.flat()).toEqual(links);
  canOpen.mockResolvedValue(false);
  expect(await open('www.x.org')).toBe(false);
  expect(openURL).toHaveBeenCalledTimes(3);
  expect(opened).toEqual([]);
});

const invitation = 'twained://pairing?campaign=mail&pairing_code=ABC&adjust_deeplink_js=1';
const keptCode = () => store.getState().deferred.partnerPairingCode;

test('an invitation opens pairing until the user has a partner or declines', async () => {
  expect(await open('twained://pairing')).toBe(true);
  expect([opened, keptCode()]).toEqual([[['goToPairing', 'push', '']], undefined]);
  expect(await open(invitation)).toBe(true);
  expect([opened[1], keptCode()]).toEqual([['goToPairing', 'push', 'ABC'], 'ABC']);

  changeProfile({ pairingCompleted: true });
  const request = jest.spyOn(ProfileApi, 'get').mockResolvedValue(aFailure());
  expect(await open(invitation)).toBe(false);
  expect(opened).toHaveLength(2);
  // The partner has left while the app was closed.
  request.mockResolvedValue({ data: aProfile({ pairingCompleted: false }) });
  expect(await open(invitation)).toBe(true);
  expect(opened).toHaveLength(3);

  store.dispatch({ type: DeferredActionType.SetData, payload: { shouldIgnore: true } });
  expect(await open(invitation)).toBe(true);
  expect(opened).toHaveLength(3);
});

test.each([
  [{ id: 'q1', type: 'quiz', isCoupleChat: true }, ['goToCoupleChat']],
  [{ id: 't1', type: 'tip' }, ['goToExercise', 't1', 'chat_push']],
  [{ id: 'q1', type: 'quiz' }, ['goToQuizResults', 'q1', false, 'chat_push']],
  [{ id: 'g1', type: 'game' }, ['goToCoupleGame', 'g1', 'chat_push']],
  [{ id: 'q1', type: 'question' }, ['goToQuestion', 'q1', 'chat_push']],
  [
    { id: 'q1', type: 'pack_question', packId: 'p1' },
    ['goToPackQuestion', 'p1', { id: 'q1' }, 'chat_push'],
  ],
  [{ id: 'q1', type: 'pack_question' }, undefined],
  [{ id: 'x1', type: 'something new' }, undefined],
])('a press on a message in the chat %j opens its screen', async (chat, expected) => {
  const data = { isCoupleChat: false, ...chat } as Parameters<
    typeof transformChatDataIntoDeeplink
  >[0];
  const target = transformChatDataIntoDeeplink(data);
  const { result } = renderHook(() => useDeeplinkNavigation({ source: 'chat_push' }), {
    wrapper: DataProviders,
  });
  if (target) await result.current(target);
  expect(opened).toEqual(expected ? [expected] : []);
});
