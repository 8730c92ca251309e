import { aPhoto } from '@tests/builders/profile';
import { storedTexts, wipeDevice } from '@tests/device';

jest.mock('@/core/logging', () => ({ logError: jest.fn() }));

/** Each tells one tab that another has written the store, in the order of their start. */
const mockOtherTabs: (() => void)[] = [];
jest.mock('@/services/storage/otherTabs', () => ({
  onOtherTabsChange: (_: string, listener: () => void) => mockOtherTabs.push(listener),
}));

const KEY = '-progress-reducer-';
const encrypted = storedTexts('twained-redux-storage');
const plain = storedTexts('twained-plain-storage');

/** Loads the store as in an app that has just started. */
function start(): typeof import('.') {
  jest.resetModules();
  return jest.requireActual('.');
}

const startWith = (text: string) => {
  encrypted.set(KEY, text);
  return start().store.getState();
};

beforeEach(wipeDevice);

test('persists the user’s data, but no temporary state', () => {
  const { store, ...actions } = start();
  const { DeferredActionType, ProfileActions, QuestionsDraftsActionType } = actions;
  const draft = { conversationId: 'q1', message: 'Half an ans' };
  store.dispatch({ type: ProfileActions.UPDATE_PROFILE, payload: { name: 'Ada' } });
  store.dispatch({ type: QuestionsDraftsActionType.AddDraft, payload: draft });
  store.dispatch({ type: DeferredActionType.SetData, payload: { partnerPairingCode: 'AB1' } });

  const restored = start().store.getState();
  expect(restored.profile).toMatchObject({ name: 'Ada', pairingCompleted: false });
  expect(restored.questionsDrafts.drafts).toEqual({ q1: 'Half an ans' });
  expect(restored.deferred).toEqual({});
});

describe('a state from an earlier version', () => {
  const profile = { userId: 'ada' };
  const dailyGoal = { currentStreak: 5, streakModalLastShown: 99 };

  test.each([
    [8, { currentStreak: 5, streakCompleted: 99, streakModalLastShown: 99 }],
    [undefined, { currentStreak: 0, streakCompleted: 0, streakModalLastShown: 0 }],
  ])('%s keeps its profile and, if possible, its streak', (version, streaks) => {
    const state = startWith(JSON.stringify({ version, profile, dailyGoal }));
    expect(state).toMatchObject({ profile, streaks });
    expect(JSON.parse(encrypted.get(KEY)!)).toMatchObject({ version: 12, profile, streaks });
  });

  test.each([11, 13])('%s keeps its own streak, and gets the fields that it lacks', version => {
    const stored = { profile, streaks: { currentStreak: 7 }, questionsDrafts: {} };
    const state = startWith(JSON.stringify({ version, ...stored, dailyGoal }));
    expect(state).toMatchObject({
      profile: { userId: 'ada', specialDates: [] },
      streaks: { currentStreak: 7, streakCompleted: 0, streakModalLastShown: 0 },
      questionsDrafts: { drafts: {} },
    });
  });
});

test('removes a photo that wasn’t uploaded completely', () => {
  const [userImg, coupleImg] = [aPhoto({ url: 'blob:me' }), aPhoto()];
  const { profile } = startWith(JSON.stringify({ version: 12, profile: { userImg, coupleImg } }));
  expect([profile.userImg, profile.coupleImg]).toEqual([undefined, coupleImg]);
});

test.each(['{"version":12,"profile":{"na', '"text"', 'null', '{"version":12,"profile":7}'])(
  'the app starts although the stored state is %s',
  text => {
    expect(startWith(text).profile).toMatchObject({ userId: '', specialDates: [] });
    expect(start().store.getState().profile.userId).toBe('');
  },
);

test('moves a state from the plain store to the encrypted one, and retries if that fails', () => {
  plain.set(KEY, JSON.stringify({ version: 12, profile: { userId: 'ada' } }));
  jest.spyOn(encrypted, 'set').mockImplementationOnce(() => {
    throw new Error('QuotaExceededError');
  });
  for (const isMoved of [false, true]) {
    expect(start().store.getState().profile.userId).toBe('ada');
    expect([encrypted.has(KEY), plain.has(KEY)]).toEqual([isMoved, !isMoved]);
  }
});

test('two tabs don’t overwrite each other’s slices', () => {
  const [typing, refreshing] = [start(), start()];
  const { QuestionsDraftsActionType, ProfileActions } = typing;
  const draft = { conversationId: 'q1', message: 'Half an ans' };
  typing.store.dispatch({ type: QuestionsDraftsActionType.AddDraft, payload: draft });
  refreshing.store.dispatch({ type: ProfileActions.UPDATE_PROFILE, payload: { name: 'Ada' } });

  const { profile, questionsDrafts } = start().store.getState();
  expect([profile.name, questionsDrafts.drafts]).toEqual(['Ada', { q1: 'Half an ans' }]);
});

test('two tabs don’t overwrite each other’s drafts', () => {
  const [first, second] = [start(), start()];
  const type = ({ store, QuestionsDraftsActionType }: typeof first, conversationId: string) => {
    const payload = { conversationId, message: 'Half an ans' };
    store.dispatch({ type: QuestionsDraftsActionType.AddDraft, payload });
  };
  type(first, 'q1');
  mockOtherTabs.at(-1)!();
  type(second, 'q2');
  expect(Object.keys(start().store.getState().questionsDrafts.drafts)).toEqual(['q1', 'q2']);
});

test('writes nothing more after the store was cleared', () => {
  const { clearReduxStorage, ProfileActions, store } = start();
  clearReduxStorage();
  store.dispatch({ type: ProfileActions.UPDATE_PROFILE, payload: { userId: 'ada' } });
  expect(encrypted.size).toBe(0);
});

test('the store still works if its state can’t be written', () => {
  const { ProfileActions, store } = start();
  jest.spyOn(encrypted, 'set').mockImplementationOnce(() => {
    throw new Error('QuotaExceededError');
  });
  store.dispatch({ type: ProfileActions.UPDATE_PROFILE, payload: { name: 'Ada' } });
  expect(store.getState().profile.name).toBe('Ada');
  const { logError } = jest.requireMock<typeof import('@/core/logging')>('@/core/logging');
  expect(logError).toHaveBeenCalledTimes(1);
});
