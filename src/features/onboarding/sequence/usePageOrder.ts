import { useState } from 'react';

import type { PageEvent } from '@/components';

import { loadProgress, saveProgress } from '../progress';
import { pages, type Conditions, type Page } from './pages';

/** The page that was reached before a restart; all pages before it are done. */
const placeOf = (name: string | undefined) =>
  Math.max(
    pages.findIndex(({ component }) => component.displayName === name),
    0,
  );

/**
 * The pages to show. Those that the user has passed keep their places, whatever has changed since, so that
 * the current one stays in view; those to come follow the conditions.
 */
export function usePageOrder(conditions: Conditions | undefined) {
  const [{ passed, place }, setPosition] = useState(() => ({
    passed: [] as Page[],
    place: placeOf(loadProgress().page),
  }));
  const due = conditions ? pages.slice(place).filter(({ isDue }) => isDue(conditions)) : [];
  const shown = [...passed, ...due];

  const select = ({ index }: PageEvent) => {
    const page = index === undefined ? undefined : shown[index];
    if (!page) return;
    setPosition({ passed: shown.slice(0, index), place: pages.indexOf(page) });
    saveProgress({ page: page.component.displayName });
  };

  return { shown, isOver: conditions !== undefined && due.length === 0, select };
}
