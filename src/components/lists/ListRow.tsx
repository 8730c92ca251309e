import { memo, type ReactElement, useState, useSyncExternalStore } from 'react';
import type { ListRenderItemInfo, ViewabilityConfigCallbackPairs } from 'react-native';

interface RowInView {
  subscribe: (onChange: () => void) => () => void;
  get: () => number;
}

/** Holds the index of the topmost row that stands fully on the screen: -1 before there is one. */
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

/** One for the life of a list, which doesn't accept other reports later on. */
export const useRowInView = () => useState(createRowInView)[0];

/** Redraws only the two rows between which the view changed. */
const useIsInView = (rowInView: RowInView, index: number) =>
  useSyncExternalStore(rowInView.subscribe, () => rowInView.get() === index);

export interface ListRowInfo<Item> extends ListRenderItemInfo<Item> {
  /** Whether this is the row in view. */
  isVisible: boolean;
}

export type RenderRow<Item> = (row: ListRowInfo<Item>) => ReactElement | null;

interface Props<Item> extends ListRenderItemInfo<Item> {
  renderItem: RenderRow<Item>;
  rowInView: RowInView;
  /** What else the rows draw from: a change redraws them. */
  extraData: unknown;
}

function Row<Item>({ renderItem, rowInView, extraData: _, ...row }: Props<Item>) {
  return renderItem({ ...row, isVisible: useIsInView(rowInView, row.index) });
}

/** The platform's list redraws all its rows while it scrolls; these only when they changed. */
export const ListRow = memo(Row) as typeof Row;
