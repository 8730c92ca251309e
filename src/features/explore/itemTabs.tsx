import { useState } from 'react';

import { useTranslation } from '@/core/texts';
import { EmptyState, type EmptyStateProps } from '@/features/shared';
import type { ItemLists } from '@contract/content';

const LISTS = [
  { name: 'explore.detail_all', list: 'allItems' },
  { name: 'explore.detail_unanswered', list: 'unansweredItems' },
  { name: 'explore.detail_answered', list: 'answeredItems' },
] as const satisfies { name: string; list: keyof ItemLists }[];

/** All items, those to be answered, and those that are: the tabs above the library's lists. */
export function useItemTabs() {
  const t = useTranslation();
  const [selected, setSelected] = useState(0);
  return {
    list: (LISTS[selected] ?? LISTS[0]).list,
    selected,
    onSelected: setSelected,
    tabs: LISTS.map(({ name }) => ({ name: t(name) })),
  };
}

const EMPTY: { [List in keyof ItemLists]?: EmptyStateProps } = {
  unansweredItems: {
    picture: 'allCompleted',
    title: 'explore.empty_unanswered_title',
    body: 'explore.empty_unanswered_body',
  },
  answeredItems: {
    picture: 'noAnswers',
    title: 'explore.empty_answered_title',
    body: 'explore.empty_answered_body',
  },
};

/** Shown instead of an empty list. */
export function EmptyItems({ list }: { list: keyof ItemLists }) {
  const texts = EMPTY[list];
  return texts ? <EmptyState {...texts} inline="pv:20 ph:50" /> : null;
}
