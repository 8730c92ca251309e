import { useEffect } from 'react';
import type { RefObject } from 'react';
import type { View } from 'react-native';

import { rowId } from './messageRows';

/**
 * An upside-down list has its newest message first, and so would screen readers begin with it. The order in
 * which a browser hands its rows on to them can be told apart from the order in which they stand.
 */
export function useReadingOrder(list: RefObject<View | null>) {
  useEffect(() => {
    const owner = list.current as unknown as HTMLElement | null;
    if (!owner) return;
    let request = 0;
    const tell = () => {
      request = 0;
      const ids = [...owner.querySelectorAll(`[id^="${rowId('')}"]`)].map(({ id }) => id);
      owner.setAttribute('aria-owns', ids.reverse().join(' '));
    };
    const observer = new MutationObserver(() => {
      request ||= requestAnimationFrame(tell);
    });
    observer.observe(owner, { childList: true, subtree: true });
    tell();
    return () => {
      observer.disconnect();
      cancelAnimationFrame(request);
    };
  }, [list]);
}
