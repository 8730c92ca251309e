import { render } from '@testing-library/react-native';

import { chatConnection } from '@tests/chatConnection';

import {
  RealtimeNotificationsStreamProvider,
  useSubscribeToRealtimeNotification,
} from './realtime';

const scores: number[] = [];
const onScore = ({ score }: { score: number }) => void scores.push(score);

function Subscriber() {
  useSubscribeToRealtimeNotification('connectionMeterIncreased', onScore);
  return null;
}

const App = ({ connection }: { connection?: ReturnType<typeof chatConnection> }) => (
  <RealtimeNotificationsStreamProvider connection={connection}>
    <Subscriber />
    <Subscriber />
  </RealtimeNotificationsStreamProvider>
);

test('calls all subscribers of an event, and follows a change of the connection', () => {
  const [first, second] = [chatConnection(), chatConnection()];
  const { rerender, unmount } = render(<App />);
  rerender(<App connection={first} />);
  first.emit({ type: 'twained_connectionMeterIncreased', payload: { score: 7 } });
  first.emit({ type: 'connectionMeterIncreased', payload: { score: 1 } });
  first.emit({ type: 'twained_conversationRecommendationChanged', payload: { score: 2 } });
  expect(scores).toEqual([7, 7]);

  rerender(<App connection={second} />);
  first.emit({ type: 'twained_connectionMeterIncreased', payload: { score: 8 } });
  second.emit({ type: 'twained_connectionMeterIncreased', payload: { score: 9 } });
  expect(scores).toEqual([7, 7, 9, 9]);

  unmount();
  expect(first.countListeners() + second.countListeners()).toBe(0);
});
