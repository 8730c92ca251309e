import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { initI18n } from '@/core/texts';
import { FeaturesContext } from '@/core/toggles';
import { someFeatures } from '@tests/DataProviders';
import { opened } from '@tests/screenNavigation';

import { BookmarkSuccessToast } from './BookmarkToasts';

jest.mock('@/navigation/routes', () => jest.requireActual('@tests/screenNavigation'));

beforeAll(() => initI18n());
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test('confirms only the latest change of a bookmark, and then disappears', async () => {
  const toast = createRef<{ show: () => void }>();
  const withBookmark = (isBookmarked: boolean) => (
    <FeaturesContext.Provider value={someFeatures({ hasBookmarks: true })}>
      <BookmarkSuccessToast ref={toast} isBookmarked={isBookmarked} />
    </FeaturesContext.Provider>
  );
  const view = render(withBookmark(true));
  act(() => toast.current?.show());
  fireEvent.press(screen.getByText('See all'));
  expect(opened).toEqual([['goToBookmarks']]);

  const change = (isBookmarked: boolean) => {
    view.rerender(withBookmark(isBookmarked));
    act(() => toast.current?.show());
  };
  change(false);
  change(true);
  await pass(300);
  expect(screen.getByText(/favorite conversations/)).toHaveTextContent(/^Added/);

  change(false);
  expect(screen.queryByText(/favorite conversations/)).toBeNull();
  await pass(300);
  expect(screen.getByText('Removed from your favorite conversations')).toBeTruthy();
  expect(screen.queryByText('Undo')).toBeNull();
  await pass(5000);
  expect(screen.queryByText(/favorite conversations/)).toBeNull();
});
