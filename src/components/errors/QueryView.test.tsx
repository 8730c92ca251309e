import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { initI18n } from '@/core/texts';
import { reportNetwork } from '@tests/network';

import { Label } from '../text/Label';
import { QueryView, type QueryViewProps } from './QueryView';

type Query = Omit<QueryViewProps<string[]>, 'children' | 'refresh'>;

const viewOf = (query: Query, refresh: () => unknown = jest.fn()) => (
  <QueryView {...query} refresh={refresh} empty={<Label>Nothing yet</Label>}>
    {tips => <Label>{tips.join()}</Label>}
  </QueryView>
);

beforeAll(() => initI18n());
beforeEach(() => {
  reportNetwork(true);
  // In development the log goes to the console.
  jest.spyOn(console, 'error').mockImplementation();
});

describe('QueryView', () => {
  const error = new Error('Gone');

  test.each<[string, Query, string]>([
    ['data', { data: ['Smile'] }, 'Smile'],
    ['data beside a failed refresh', { data: ['Smile'], error }, 'Smile'],
    ['an empty list', { data: [] }, 'Nothing yet'],
    ['no data at the end', { data: undefined }, 'Nothing yet'],
    ['a failure', { data: undefined, error }, 'Gone'],
    ['a failure that is tried again by itself', { data: undefined, error, loading: true }, 'Gone'],
  ])('shows %s', (_, query, text) => {
    render(viewOf(query));
    expect(screen.getByText(text)).toBeTruthy();
    expect(screen.queryByLabelText('Loading')).toBeNull();
  });

  test('without a connection, shows cached data or says that the device is offline', () => {
    reportNetwork(false);
    render(viewOf({ data: ['Smile'], error }));
    expect(screen.getByText('Smile')).toBeTruthy();

    screen.rerender(viewOf({ data: undefined, error }));
    expect(screen.getByText('You’re Offline')).toBeTruthy();
  });

  test('shows a spinner while it loads, and during a retry by the user', async () => {
    render(viewOf({ data: undefined, loading: true }));
    expect(screen.getByLabelText('Loading')).toBeTruthy();

    let end = () => {};
    const refresh = () => new Promise<void>(resolve => (end = resolve));
    screen.rerender(viewOf({ data: undefined, error }, refresh));
    fireEvent.press(screen.getByText('Try again'));
    expect(screen.getByLabelText('Loading')).toBeTruthy();

    await act(async () => end());
    expect(screen.getByText('Gone')).toBeTruthy();
  });
});
