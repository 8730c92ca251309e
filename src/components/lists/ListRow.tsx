import { memo } from 'react';
import type { ReactElement } from 'react';
import type { ListRenderItemInfo } from 'react-native';

import { useIsInView } from './rowInView';
import type { RowInView } from './rowInView';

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
