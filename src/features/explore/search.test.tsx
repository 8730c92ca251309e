import { act, fireEvent, screen } from '@testing-library/react-native';

import { ExploreApi } from '@/core/api';
import { logNonFatal } from '@/core/logging';
import { ItemKeys, removeItem } from '@/core/settings';
import { initI18n } from '@/core/texts';
import { ItemType, type CollectionItem } from '@contract/content';
import { aQuestion } from '@tests/builders/conversations';
import { renderScreen } from '@tests/renderScreen';
import { restService } from '@tests/restService';

import { filterCollectionItems } from './CollectionItemList';
import { SearchView } from './SearchView';

jest.mock('@/core/logging');

const { signIn } = restService();
const search = jest.spyOn(ExploreApi, 'search');

beforeAll(() => initI18n());
beforeEach(() => removeItem(ItemKeys.searchTerm));

test('searches while the user types, but not for less than three letters', async () => {
  await signIn('ann');
  const onCancel = jest.fn();
  renderScreen(() => <SearchView offsetY={0} suggestions={['money']} onCancel={onCancel} />);
  const field = await screen.findByPlaceholderText('Search for a relationship topic');
  const type = (text: string) => {
    fireEvent.changeText(field, text);
    return new Promise(resolve => setTimeout(resolve, 500));
  };
  for (const tooLittle of ['te', '    ']) {
    await type(tooLittle);
    expect(screen.getByText('money')).toBeTruthy();
  }
  expect(search).not.toHaveBeenCalled();

  await type(' teapot');
  expect(await screen.findByText('Tempest in a teapot')).toBeTruthy();
  expect(search).toHaveBeenCalledWith('teapot');

  fireEvent.press(screen.getByRole('tab', { name: 'Unanswered' }));
  await type('tempest');
  expect(await screen.findByRole('tab', { name: 'Unanswered' })).toBeSelected();

  await type('teapots');
  expect(await screen.findByText("No results for 'teapots'")).toBeTruthy();
  expect(screen.queryByText('Tempest in a teapot')).toBeNull();
  fireEvent.press(screen.getByText('Back to Explore'));
  expect(onCancel).toHaveBeenCalled();
});

test('a suggestion replaces the typed text', async () => {
  await signIn('ann');
  renderScreen(() => <SearchView offsetY={0} suggestions={['money']} onCancel={jest.fn()} />);
  const field = await screen.findByPlaceholderText('Search for a relationship topic');
  fireEvent.changeText(field, 'te');
  fireEvent.press(screen.getByText('money'));
  await act(() => new Promise(resolve => setTimeout(resolve, 500)));
  expect(field.props.value).toBe('money');
});

test('leaves out entries without an item, and reports them', () => {
  const entry: CollectionItem = { type: ItemType.dailyQuestion, item: aQuestion() };
  const broken = { type: ItemType.tip, item: null } as unknown as CollectionItem;
  expect(filterCollectionItems([broken, entry, null], 'search')).toEqual([entry]);
  expect(jest.mocked(logNonFatal).mock.calls).toEqual([['Collection item in search is empty Tip']]);
  expect(filterCollectionItems(undefined, 'search')).toEqual([]);
});
