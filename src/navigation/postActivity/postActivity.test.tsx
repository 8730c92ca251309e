import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { ActionType, store, type QueuedModal } from '@/core/store';
import { FeaturesContext } from '@/core/toggles';
import { aChallenge } from '@tests/builders/conversations';
import { someFeatures } from '@tests/DataProviders';

import {
  enqueueAction,
  ModalManager,
  popAction,
  PostActivityProvider,
  processUpdatedChallenge,
  useModalManagerTriggers,
  type FindFollowUp,
} from './index';
import { usePostActivity } from './PostActivityProvider';

const { ShowStreakModal, ShowPackCompletedModal, ShowConnectionMeterProgress } = ActionType;
const { ShowChallengeProgressAlert, ShowChallengeCompleteModal, ShowChallengeRewardModal } =
  ActionType;

type Triggers = ReturnType<typeof useModalManagerTriggers>;
let activity: Triggers & { onMeterIncreased: (payload: { score: number }) => void };
let close: () => void;
const banner = jest.fn<void, [object | undefined, () => void]>();

const modal = (name: string) =>
  function Modal({ onDismiss }: { onDismiss: () => void }) {
    useEffect(() => {
      close = onDismiss;
    });
    return <Text>{name}</Text>;
  };
const modals = {
  [ShowStreakModal]: modal('streak'),
  [ShowPackCompletedModal]: modal('pack'),
};
const banners = { [ShowConnectionMeterProgress]: banner };

const queue = (entry: QueuedModal) => store.dispatch(enqueueAction(entry));
const findStreak: FindFollowUp = async () => () => void queue({ type: ShowStreakModal });
const fail: FindFollowUp = () => Promise.reject(new Error('offline'));
const hang: FindFollowUp = () => new Promise(() => undefined);

function Caller() {
  const triggers = useModalManagerTriggers();
  const { onMeterIncreased } = usePostActivity();
  useEffect(() => {
    activity = { ...triggers, onMeterIncreased };
  });
  return null;
}

interface Props {
  finders?: FindFollowUp[];
  hasMeter?: boolean;
  screens?: number;
}

const App = ({ finders = [], hasMeter = false, screens = 1 }: Props) => (
  <Provider store={store}>
    <FeaturesContext.Provider value={someFeatures({ isConnectionMeterTreatment: hasMeter })}>
      <PostActivityProvider finders={finders} modals={modals} banners={banners}>
        <Caller />
        {Array.from({ length: screens }, (_, index) => (
          <ModalManager key={`${screens} ${index}`} />
        ))}
      </PostActivityProvider>
    </FeaturesContext.Provider>
  </Provider>
);

const shown = () => screen.queryAllByText(/./).map(text => text.props.children);
const after = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

beforeEach(() => {
  jest.useFakeTimers();
  banner.mockReset();
  while (store.getState().modalManager.actionQueue.length) store.dispatch(popAction());
});
afterEach(() => jest.useRealTimers());

test('shows the streak, the pack and the meter one after the other, in this order', async () => {
  render(<App hasMeter finders={[fail, findStreak]} />);
  act(() => void activity.packCompleted({ extraProps: { packId: '1' } }));
  await after(500);
  act(() => activity.onMeterIncreased({ score: 12 }));
  await after(0);

  expect(shown()).toEqual(['streak']);
  act(() => close());
  expect(shown()).toEqual(['pack']);
  expect(banner).not.toHaveBeenCalled();
  act(() => close());
  expect(shown()).toEqual([]);
  expect(banner).toHaveBeenCalledWith({ score: 12 }, expect.any(Function));
});

test('waits up to ten seconds for the meter, but not after a single question of a pack', async () => {
  render(<App hasMeter finders={[findStreak]} />);
  act(() => activity.onMeterIncreased({ score: 1 }));
  act(() => void activity.questionCompleted());
  await after(9900);
  expect(shown()).toEqual([]);
  await after(200);
  expect(shown()).toEqual(['streak']);
  act(() => close());
  expect(banner).not.toHaveBeenCalled();

  act(() => void activity.packQuestionCompleted());
  await after(0);
  expect(shown()).toEqual(['streak']);
});

test('continues if a feature never replies or has nothing to show', async () => {
  render(<App finders={[hang, findStreak]} />);
  act(() => void queue({ type: ShowChallengeRewardModal }));
  expect(store.getState().modalManager.actionQueue).toEqual([]);
  act(() => void activity.quizCompleted());
  await after(10_000);
  expect(shown()).toEqual(['streak']);
});

test('starts a banner only once, and removes only this banner from the queue', () => {
  const { rerender } = render(<App />);
  act(() => void queue({ type: ShowConnectionMeterProgress, extraProps: { score: 3 } }));
  rerender(<App screens={2} />);
  expect(banner).toHaveBeenCalledTimes(1);

  act(() => void queue({ type: ShowStreakModal }));
  const [, end] = banner.mock.calls[0]!;
  act(end);
  act(end);
  expect(store.getState().modalManager.actionQueue).toMatchObject([{ type: ShowStreakModal }]);
});

test('still celebrates a finished pack on the next day, but not the former day’s streak', () => {
  jest.setSystemTime(new Date(2027, 0, 1, 23));
  act(() => void queue({ type: ShowStreakModal }));
  act(() => void queue({ type: ShowPackCompletedModal }));
  jest.setSystemTime(new Date(2027, 0, 2, 8));
  render(<App />);
  expect(shown()).toEqual(['pack']);
});

test.each([
  ['no step', 3, 3, []],
  ['a step', 3, 4, [ShowChallengeProgressAlert]],
  ['the last step', 4, 5, [ShowChallengeCompleteModal]],
  ['a step beyond', 5, 6, []],
])('progress in a challenge: %s', (_, before, now, expected) => {
  const record = (currentNumberOfConversations: number) =>
    aChallenge({ currentNumberOfConversations, targetNumberOfConversations: 5 });
  store.dispatch(
    processUpdatedChallenge({ prevChallenge: record(before), challenge: record(now) }),
  );
  const types = () => store.getState().modalManager.actionQueue.map(({ type }) => type);
  expect(types()).toEqual(expected);

  store.getState().modalManager.actionQueue[0]?.onDismiss?.();
  const reward = expected[0] === ShowChallengeCompleteModal ? [ShowChallengeRewardModal] : [];
  expect(types()).toEqual([...expected, ...reward]);
});
