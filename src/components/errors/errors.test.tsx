import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { analytics } from '@/core/analytics';
import { RequestError } from '@/core/requests';
import { initI18n } from '@/core/texts';
import { reportNetwork } from '@tests/network';

import { ErrorView } from './ErrorView';

const BY_DEFAULT = 'There was an issue processing your request. Please try again.';

let track: jest.SpyInstance;
let screenView: jest.SpyInstance;

beforeAll(() => initI18n());
beforeEach(() => {
  track = jest.spyOn(analytics, 'track').mockImplementation();
  screenView = jest.spyOn(analytics, 'screenView').mockImplementation();
  reportNetwork(true);
  // In development the log goes to the console.
  jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

describe('ErrorView', () => {
  test.each<[string, ComponentProps<typeof ErrorView>, string, object]>([
    ['nothing more', {}, BY_DEFAULT, { type: 'network', error: undefined }],
    ['an error', { error: new Error('Gone') }, 'Gone', { type: 'verbose', error: 'Gone' }],
    [
      'a failed request',
      { error: new RequestError('Network Error') },
      BY_DEFAULT,
      { type: 'verbose', error: 'Network Error' },
    ],
    ['a text', { error: 'E 7' }, 'E 7', { type: 'verbose', error: 'E 7' }],
    [
      'a message beside the error',
      { error: 'E 7', message: 'No luck' },
      'No luck',
      { type: 'verbose', error: 'No luck' },
    ],
  ])('with %s, shows and reports the right message', (_, props, text, event) => {
    render(<ErrorView source="today_tab" {...props} />);
    expect(screen.getByText(text)).toBeTruthy();
    expect(track.mock.calls).toEqual([['error_shown', { source: 'today_tab', ...event }]]);
    expect(screen.queryAllByRole('button')).toEqual([]);
  });

  test('offers a retry only when the device is online', () => {
    reportNetwork(false);
    const retry = jest.fn();
    render(<ErrorView source="today_tab" error="E 7" retry={retry} />);
    expect(screen.getByText('You’re Offline')).toBeTruthy();
    expect(screen.queryByText('Try again')).toBeNull();
    expect(screenView.mock.calls).toEqual([['not_connected', { source: 'today_tab' }]]);
    expect(track).not.toHaveBeenCalled();

    act(() => reportNetwork(true));
    fireEvent.press(screen.getByText('Try again'));
    expect(retry).toHaveBeenCalledTimes(1);
    expect(track).toHaveBeenCalledTimes(1);
  });
});
