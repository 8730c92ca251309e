import { isValidElement, type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { runLater } from '@/lib/utils';

export interface PageStripProps {
  index: number;
  width: number;
  height: number;
  /** Pages side by side, each as wide as the window. */
  children: ReactNode;
}

/** The props that a `Swiper` passes to every page. */
export interface PageProps {
  /** Whether the user can see the page. So it is false for all pages of a pager on a hidden page. */
  isVisible: boolean;
  isFirst: boolean;
  isLast: boolean;
  next: () => void;
  previous: () => void;
}

interface Named {
  displayName?: string;
  type?: Named;
}

/** The name under which a page is reported: that of its component, even if the component is memoised. */
export function pageName(page: ReactNode): string | undefined {
  if (!isValidElement(page)) return undefined;
  const component = page.type as Named;
  return component.type?.displayName ?? component.displayName;
}

export type PageEvent =
  | { index: number; outOfBound?: undefined }
  | { index?: undefined; outOfBound: 'next' | 'previous' };

interface Options {
  /** One key for each page, in order. */
  keys: string[];
  initialIndex: number;
  onPageSelected?: (event: PageEvent) => void;
}

/** The current page, and functions to change it for the pages and their screen. */
export function usePages({ keys, initialIndex, onPageSelected }: Options) {
  const [index, setIndex] = useState(initialIndex);
  const latest = useRef({ index, keys, onPageSelected });
  useLayoutEffect(() => {
    latest.current = { index, keys, onPageSelected };
  });

  const [moves] = useState(() => {
    const move = (step: 1 | -1, onEnd?: () => void) => {
      const target = latest.current.index + step;
      if (target < 0 || target >= latest.current.keys.length) return onEnd?.();
      // The field with the keyboard is about to leave the screen.
      Keyboard.dismiss();
      setIndex(target);
    };
    const next = () => move(1, () => latest.current.onPageSelected?.({ outOfBound: 'next' }));
    const previous = () =>
      move(-1, () => latest.current.onPageSelected?.({ outOfBound: 'previous' }));

    const isCurrent = (page: string) => latest.current.keys[latest.current.index] === page;
    /** Ignores calls from pages that aren't the current one, such as a late answer to a request. */
    const from = (page: string, go: () => void) => () =>
      void runLater(() => isCurrent(page) && go(), 0);

    return {
      previous,
      handle: { next: () => move(1), previous: () => move(-1) },
      ofPage: (page: string) => ({ next: from(page, next), previous: from(page, previous) }),
    };
  });

  return { index, ...moves };
}
