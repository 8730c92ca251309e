import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { notificationAsync } from 'expo-haptics';
import { useEffect } from 'react';
import { Text } from 'react-native';

import { analytics } from '@/core/analytics';
import { SettingsProvider } from '@/core/settings';
import { recordedCalls } from '@/services/recording';

import { AlertContentType, AlertProvider, useAlert, useShowErrorAlert } from './index';

jest.mock('expo-haptics', () => ({
  ...jest.requireActual<object>('expo-haptics'),
  notificationAsync: jest.fn(async () => undefined),
}));

type Alerts = ReturnType<typeof useAlert>;
let alerts: Alerts;
let showError: ReturnType<typeof useShowErrorAlert>;

function Caller() {
  const current = useAlert();
  const currentShowError = useShowErrorAlert();
  useEffect(() => {
    alerts = current;
    showError = currentShowError;
  });
  return null;
}

const contents = {
  [AlertContentType.ConnectionMeter]: ({ incrementBy }: { incrementBy: number }) => (
    <Text>{`meter ${incrementBy}`}</Text>
  ),
};

const App = ({ muted }: { muted?: boolean }) => (
  <SettingsProvider>
    <AlertProvider contents={contents} muted={muted}>
      <Caller />
    </AlertProvider>
  </SettingsProvider>
);

const shown = () => screen.queryAllByText(/./).map(text => text.props.children);
const after = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('shows only the latest message, for a limited time, and calls `onTap` once', () => {
  render(<App />);
  const onTap = jest.fn();
  act(() => alerts.error('failed'));
  act(() => alerts.error('failed again'));
  act(() => alerts.info('look', 'here', onTap));
  expect(notificationAsync).toHaveBeenCalledTimes(3);
  after(500);
  expect(shown()).toEqual(['look', 'here']);

  after(2000);
  expect(shown()).toEqual(['look', 'here']);
  fireEvent.press(screen.getByText('look'));
  fireEvent.press(screen.getByText('look'));
  after(500);
  expect(shown()).toEqual([]);
  expect(onTap).toHaveBeenCalledTimes(1);

  act(() => alerts.chat('Hello', ''));
  expect(shown()).toEqual(['Me', 'New Message:', 'Hello']);
  after(2400);
  after(500);
  expect(shown()).toEqual([]);
});

test('shows the latest of several messages that come in the same moment', () => {
  render(<App />);
  act(() => {
    alerts.info('Ben has answered');
    alerts.info('Ben nudged you');
  });
  after(1000);
  expect(shown()).toEqual(['Ben nudged you']);
});

test('calls `onHide` of each progress banner, even if there is no content for it', () => {
  render(<App />);
  const onHide = jest.fn();
  act(() => alerts.challengeProgress({ title: '', current: 1, target: 2, onHide }));
  expect(onHide).toHaveBeenCalledTimes(1);

  act(() => alerts.connectionMeterProgress({ onHide }));
  act(() => alerts.chat('Hello', 'Anna'));
  after(3500);
  expect(onHide).toHaveBeenCalledTimes(1);
  after(500);
  expect(onHide).toHaveBeenCalledTimes(2);
  expect(shown()).toContain('Hello');
});

test('shows and announces nothing while it is muted', () => {
  render(<App muted />);
  act(() => alerts.chat('Hello', 'Anna'));
  act(() => alerts.success('Saved'));
  expect(shown()).toEqual([]);
  expect(notificationAsync).not.toHaveBeenCalled();
});

test('reports an error and shows a general message', () => {
  const track = jest.spyOn(analytics, 'track');
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  render(<App />);
  const error = new Error('no answer');
  act(() => showError({ source: 'exercise', error, errorCode: 503 }));
  expect(shown()).toEqual(['There was an error with the request']);
  expect(track).toHaveBeenCalledWith('error_shown', {
    type: 'user_action',
    source: 'exercise',
    error,
    errorCode: 503,
  });
  expect(recordedCalls('crashReporting').at(-1)?.inputs).toEqual([error]);
});
