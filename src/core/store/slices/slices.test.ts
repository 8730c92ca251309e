import type { UserInfo } from '@contract/profile';
import { aChallenge } from '@tests/builders/conversations';
import { aPhoto, aProfile } from '@tests/builders/profile';

import { rootReducer } from '../rootReducer';

import {
  ActionType,
  DeferredActionType,
  FORGET_USER,
  ProfileActions,
  ReduxActions,
  RatingsActions,
  StreakLocalActions,
  type RootAction,
  type RootState,
} from '..';

const after = (...actions: RootAction[]): RootState =>
  actions.reduce<RootState | undefined>(rootReducer, undefined)!;

describe('the modal queue', () => {
  const enqueue = (type: ActionType, extraProps?: object) =>
    ({ type: ReduxActions.EnqueueAction, payload: { type, extraProps } }) as const;
  const typesAfter = (...actions: RootAction[]) =>
    after(...actions).modalManager.actionQueue.map(({ type }) => type);

  const { ShowChallengeCompleteModal, ShowChallengeRewardModal } = ActionType;
  const { ShowConnectionMeterProgress, ShowPackCompletedModal, ShowStreakModal } = ActionType;

  afterEach(() => jest.useRealTimers());

  test('has streaks first, then packs, then the others in their order', () => {
    jest.useFakeTimers({ now: 1000 });
    expect(
      typesAfter(
        enqueue(ShowConnectionMeterProgress),
        enqueue(ShowChallengeCompleteModal),
        enqueue(ShowPackCompletedModal),
        enqueue(ShowStreakModal),
        enqueue(ShowChallengeRewardModal),
      ),
    ).toEqual([
      ShowStreakModal,
      ShowPackCompletedModal,
      ShowConnectionMeterProgress,
      ShowChallengeCompleteModal,
      ShowChallengeRewardModal,
    ]);
  });

  test('removes its first entry, and can be empty', () => {
    const pop = { type: ReduxActions.PopAction } as const;
    const processing = { type: ReduxActions.UpdateProcessing, payload: { processing: true } };
    const state = after(enqueue(ShowStreakModal), pop, processing, pop).modalManager;
    expect(state).toEqual({ actionQueue: [], processing: true });
  });

  test('keeps the props of a modal', () => {
    const extraProps = { challenge: aChallenge() };
    const [modal] = after(enqueue(ShowChallengeCompleteModal, extraProps)).modalManager.actionQueue;
    expect(modal?.extraProps).toBe(extraProps);
  });
});

describe('the profile', () => {
  const userInfo = (payload: UserInfo) =>
    ({ type: ProfileActions.UPDATE_USER_INFO, payload }) as const;

  test('merges single answers into the others', () => {
    const state = after(
      userInfo({ aboutYourRelationship: { liveTogether: false } }),
      userInfo({ aboutYou: { gender: 'Other', birthDate: 5 } }),
      userInfo({ aboutYourRelationship: { married: 'Married', liveTogether: undefined } }),
    );
    expect(state.profile.userInfo).toEqual({
      aboutYourRelationship: { liveTogether: false, married: 'Married' },
      aboutYou: { gender: 'Other', birthDate: 5 },
    });
  });

  test('is replaced as a whole, and keeps names and photos after unpairing', () => {
    const payload = aProfile({ partnerName: 'Ben', partnerImg: aPhoto() });
    const state = after(
      { type: ProfileActions.REPLACE_PROFILE, payload },
      { type: ProfileActions.PAIRING_COMPLETED, payload: { partnerUserId: 'ben' } },
      { type: ProfileActions.REMOVE_PAIRING },
    );
    expect(state.profile).toEqual({ ...payload, pairingCompleted: false, partnerUserId: null });
  });
});

test('deletes the former user’s data, but keeps an invitation', () => {
  const invitation = { partnerPairingCode: 'AB1' };
  const state = after(
    { type: ProfileActions.UPDATE_PROFILE, payload: { userId: 'ada', name: 'Ada' } },
    { type: RatingsActions.ADD_RATING, payload: { id: 'q1', value: 5 } },
    { type: StreakLocalActions.STREAK_MODAL_SHOWN, payload: { completedAt: 99 } },
    { type: DeferredActionType.SetData, payload: invitation },
    { type: FORGET_USER },
  );
  expect(state).toEqual({ ...after({ type: FORGET_USER }), deferred: invitation });
});
