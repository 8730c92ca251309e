import { isValidElement, type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { runLater } from '@/lib/utils';

export interface PageStripProps {
  index: number;
  width: number;
  height: number;
  /** They stand at their place along the strip, each as wide as the window. */
  children: ReactNode;
}

/** What every page of a `Swiper` is given. */
export interface PageProps {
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

/** The name under which a page is reported: that of the component inside a memoised one, else its own. */
export function pageName(page: ReactNode): string | undefined {
  if (!isValidElement(page)) return undefined;
  const component = page.type as Named;
  return component.type?.displayName ?? component.displayName;
}

export type PageEvent =
  | { index: number; outOfBound?: undefined }
  | { index?: undefined; outOfBound: 'next' | 'previous' };

interface Options {
  /** One for each page, in their order. */
  keys: string[];
  initialIndex: number;
  onPageSelected?: (event: PageEvent) => void;
}

/** The current page, and the moves that the pages and their screen can ask for. */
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
    /** A page that has left, or isn't there yet, moves nothing: its answer may come late. */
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
