import { useEffect, useRef } from 'react';
import { Platform, type View } from 'react-native';

/**
 * When a page opens, phones tell screen readers, but browsers leave them where they were. So the page's heading gets the
 * focus, unless something else has it already. A page that is visible from the start only gets it when it is opened
 * again, unless `wasThere` says otherwise. Returns the ref for the page.
 */
export function useHeadingFocus(isVisible: boolean, wasThere = isVisible) {
  const page = useRef<View>(null);
  const isOpened = useRef(!wasThere);
  useEffect(() => {
    if (!isVisible) isOpened.current = true;
    if (Platform.OS !== 'web' || !isVisible || !isOpened.current) return undefined;
    const element = page.current as unknown as HTMLElement;

    const focusHeading = () => {
      const { activeElement, body } = document;
      const isFree = activeElement === body || Boolean(activeElement?.closest('[inert]'));
      const heading = element.querySelector<HTMLElement>('h1:not([inert] *)');
      if (isFree && !heading) return;
      observer.disconnect();
      if (!isFree || !heading) return;
      heading.tabIndex = -1;
      heading.style.outline = 'none';
      heading.focus({ preventScroll: true });
    };
    // The page may still be loading.
    const observer = new MutationObserver(focusHeading);
    // The former page keeps the focus until it is inert, which takes a moment.
    const timer = setTimeout(() => {
      observer.observe(element, { childList: true, subtree: true });
      focusHeading();
    }, 100);
    return () => {
      clearTimeout(timer);
      observer.disconnect();
    };
  }, [isVisible]);
  return page;
}
