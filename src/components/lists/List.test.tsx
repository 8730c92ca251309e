import { act, render, screen } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';

import { initI18n } from '@/core/texts';

import { List } from './List';

const rows = Array.from({ length: 5000 }, (_, index) => `Row ${index}`);
const drawn = jest.fn<void, [row: string, isVisible: boolean]>();

const renderItem = ({ item, isVisible }: { item: string; isVisible: boolean }) => {
  drawn(item, isVisible);
  return <Text>{item}</Text>;
};

beforeAll(() => initI18n());
beforeEach(() => drawn.mockClear());

/** Reports rows as fully visible, as the platform does. */
function reportInView(...indices: number[]) {
  const viewableItems = indices.map(index => ({ index, isViewable: true }));
  const [pair] = screen.UNSAFE_getByType(FlatList).props.viewabilityConfigCallbackPairs;
  act(() => pair.onViewableItemsChanged({ viewableItems, changed: [] }));
}

describe('List', () => {
  test('renders only the first rows, and later only those whose visibility changes', () => {
    render(<List data={rows} renderItem={renderItem} />);
    expect(drawn.mock.calls).toEqual(rows.slice(0, 10).map(row => [row, false]));

    reportInView(2, 3, 4);
    drawn.mockClear();
    reportInView(3, 4, 5);
    reportInView();
    expect(drawn.mock.calls).toEqual([
      ['Row 2', false],
      ['Row 3', true],
    ]);
  });

  test('shows only a spinner while it is loading', () => {
    const list = (loading: boolean) => (
      <List data={rows} renderItem={renderItem} loading={loading} header={<Text>Header</Text>}>
        <Text>Above</Text>
      </List>
    );
    const view = render(list(true));
    expect(screen.getByLabelText('Loading')).toBeTruthy();
    expect(screen.queryByText(/Header|Above|Row/)).toBeNull();

    view.rerender(list(false));
    expect(screen.queryByLabelText('Loading')).toBeNull();
    expect(screen.getAllByText(/Above|Row 0/)).toHaveLength(2);
  });
});
