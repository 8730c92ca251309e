import { memo, type ReactElement, useState, useSyncExternalStore } from 'react';
import type { ListRenderItemInfo, ViewabilityConfigCallbackPairs } from 'react-native';

interface RowInView {
  subscribe: (onChange: () => void) => () => void;
  get: () => number;
}

/** Stores the index of the topmost row that is fully visible; -1 if there is none yet. */
function createRowInView() {
  let index = -1;
  const listeners = new Set<() => void>();
  const rowInView: RowInView = {
    subscribe: onChange => {
      listeners.add(onChange);
      return () => void listeners.delete(onChange);
    },
    get: () => index,
  };
  const reports: ViewabilityConfigCallbackPairs = [
    {
      viewabilityConfig: { itemVisiblePercentThreshold: 99 },
      onViewableItemsChanged: ({ viewableItems: [top] }) => {
        if (!top?.isViewable || typeof top.index !== 'number') return;
        index = top.index;
        listeners.forEach(notify => notify());
      },
    },
  ];
  return { rowInView, reports };
}

/** Created once per list, as `FlatList` doesn't accept another viewability callback later. */
export const useRowInView = () => useState(createRowInView)[0];

/** Redraws only the two rows between which the view changed. */
const useIsInView = (rowInView: RowInView, index: number) =>
  useSyncExternalStore(rowInView.subscribe, () => rowInView.get() === index);

export interface ListRowInfo<Item> extends ListRenderItemInfo<Item> {
  /** Whether this is the topmost row that is fully visible. */
  isVisible: boolean;
}

export type RenderRow<Item> = (row: ListRowInfo<Item>) => ReactElement | null;

interface Props<Item> extends ListRenderItemInfo<Item> {
  renderItem: RenderRow<Item>;
  rowInView: RowInView;
  /** Other data that the rows use. A change rerenders them. */
  extraData: unknown;
}

function Row<Item>({ renderItem, rowInView, extraData: _, ...row }: Props<Item>) {
  return renderItem({ ...row, isVisible: useIsInView(rowInView, row.index) });
}

/**
 * The platform's list rerenders all its rows while it scrolls. Memoised rows only rerender when they changed.
 */
export const ListRow = memo(Row) as typeof Row;
