import Braze from '@braze/react-native-sdk';
import { OneSignal } from 'react-native-onesignal';

jest.mock('@/lib/config', () => ({
  ...jest.requireActual<object>('@/lib/config'),
  ONE_SIGNAL_APP_ID: 'app',
  buildSettings: { BRAZE_API_KEY: 'key', BRAZE_ENDPOINT: 'sdk.example.org' },
}));

jest.mock('react-native-onesignal', () => ({
  OneSignal: {
    initialize: jest.fn(),
    InAppMessages: { addEventListener: jest.fn() },
    Notifications: { addEventListener: jest.fn() },
  },
}));

jest.mock('@braze/react-native-sdk', () => ({
  initialize: jest.fn(),
  addListener: jest.fn(),
  Events: { PUSH_NOTIFICATION_EVENT: 'push' },
}));

const { pushMessaging } =
  jest.requireActual<typeof import('./pushMessaging')>('./pushMessaging.native');
const { customerMessaging } = jest.requireActual<typeof import('./customerMessaging')>(
  './customerMessaging.native',
);

const push = { title: 'A tip', body: 'For two', additionalData: { tipId: 't1' } };

/** What the library calls when such an event happens. */
const listenerTo = (event: string) =>
  jest
    .mocked(OneSignal.Notifications.addEventListener)
    .mock.calls.find(([name]) => name === event)![1] as (event: object) => void;

test('the system shows a push only if the app has no listener', () => {
  pushMessaging.start();
  const arrive = () => {
    const preventDefault = jest.fn();
    listenerTo('foregroundWillDisplay')({ preventDefault, getNotification: () => push });
    return preventDefault.mock.calls.length === 1;
  };
  const onPush = jest.fn();
  expect(arrive()).toBe(false);
  pushMessaging.onForegroundPush(onPush);
  expect(onPush).not.toHaveBeenCalled();
  expect(arrive()).toBe(true);
  expect(onPush).toHaveBeenCalledWith(push);
});

test('keeps the push that started the app until there is a listener', () => {
  listenerTo('click')({ notification: push });
  const onOpened = jest.fn();
  pushMessaging.onOpenedPush(onOpened);
  expect(onOpened.mock.lastCall?.[0]).toEqual(push);
});

test('reports a marketing push with its link, and whether it was opened', () => {
  const onPush = jest.fn();
  customerMessaging.onPush(onPush);
  expect(Braze.initialize).toHaveBeenCalledWith('key', 'sdk.example.org');
  const [, listener] = jest.mocked(Braze.addListener).mock.lastCall as unknown as [
    string,
    (event: object) => void,
  ];
  listener({ payload_type: 'push_opened', url: 'twained://us', title: 'Us', body: '' });
  expect(onPush).toHaveBeenCalledWith({
    push_event_type: 'push_opened',
    deeplink: 'twained://us',
    title: 'Us',
    body: '',
  });
});
