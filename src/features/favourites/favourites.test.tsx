import { act, renderHook, screen, waitFor } from '@testing-library/react-native';

import { BookmarksApi } from '@/core/api';
import { initI18n } from '@/core/texts';
import { aQuestion } from '@tests/builders/conversations';
import { aFailure } from '@tests/builders/failures';
import { AlertingProviders } from '@tests/DataProviders';

import { useFavourites } from './useFavourites';

jest.mock('@/core/logging');

test('confirms the removal of a bookmark once it has succeeded, and offers a failed undo again', async () => {
  await initI18n();
  const item = aQuestion({ bookmarked: true });
  const entry = { identity: { itemId: item.id, itemType: 'question' as const }, item };
  jest.spyOn(BookmarksApi, 'getBookmarks').mockResolvedValue({ data: [entry] });
  const unbookmark = jest.spyOn(BookmarksApi, 'unbookmark').mockResolvedValue(aFailure());
  const { result } = renderHook(useFavourites, { wrapper: AlertingProviders });
  await waitFor(() => expect(result.current.favourites).toHaveLength(1));
  const show = jest.fn();
  result.current.toast.current = { show, hide: jest.fn(), getIsVisible: () => false };

  await act(() => result.current.remove(entry));
  expect(screen.getByText('There was an error with the request')).toBeTruthy();
  expect(show).not.toHaveBeenCalled();

  unbookmark.mockResolvedValue({ data: {} as never });
  await act(() => result.current.remove(entry));
  expect(show).toHaveBeenCalledTimes(1);

  jest.spyOn(BookmarksApi, 'undo').mockResolvedValue(aFailure());
  await act(() => result.current.undo());
  expect(show).toHaveBeenCalledTimes(2);
});
