import { render } from '@testing-library/react-native';

import {
  RealtimeNotificationsStreamProvider,
  useSubscribeToRealtimeNotification,
  type ChatEvent,
} from './index';

function createConnection() {
  const listeners = new Set<(event: ChatEvent) => void>();
  return {
    on(listener: (event: ChatEvent) => void) {
      listeners.add(listener);
      return { unsubscribe: () => void listeners.delete(listener) };
    },
    send: (type: string, payload?: unknown) => listeners.forEach(tell => tell({ type, payload })),
    count: () => listeners.size,
  };
}

const scores: number[] = [];
const onScore = ({ score }: { score: number }) => void scores.push(score);

function Subscriber() {
  useSubscribeToRealtimeNotification('connectionMeterIncreased', onScore);
  return null;
}

const App = ({ connection }: { connection?: ReturnType<typeof createConnection> }) => (
  <RealtimeNotificationsStreamProvider connection={connection}>
    <Subscriber />
    <Subscriber />
  </RealtimeNotificationsStreamProvider>
);

test('reaches every subscriber of a name, on whichever connection there is', () => {
  const [first, second] = [createConnection(), createConnection()];
  const { rerender, unmount } = render(<App />);
  rerender(<App connection={first} />);
  first.send('twained_connectionMeterIncreased', { score: 7 });
  first.send('connectionMeterIncreased', { score: 1 });
  first.send('twained_conversationRecommendationChanged', { score: 2 });
  expect(scores).toEqual([7, 7]);

  rerender(<App connection={second} />);
  first.send('twained_connectionMeterIncreased', { score: 8 });
  second.send('twained_connectionMeterIncreased', { score: 9 });
  expect(scores).toEqual([7, 7, 9, 9]);

  unmount();
  expect(first.count() + second.count()).toBe(0);
});
