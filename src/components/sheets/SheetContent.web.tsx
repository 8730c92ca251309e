import { type PropsWithChildren, useEffect, useRef } from 'react';
import { View } from 'react-native';

/**
 * What a sheet scrolls. Browsers take over every touch on it, and then the sheet can't follow the finger. This
 * keeps them from it while the content is at its top and the finger moves down, which closes the sheet.
 */
export function SheetContent({ children }: PropsWithChildren) {
  const view = useRef<View>(null);

  useEffect(() => {
    const content = view.current as unknown as HTMLElement;
    const scroller = content.parentElement?.parentElement;
    let start = 0;
    const begin = ({ touches }: TouchEvent) => {
      start = touches[0]?.clientY ?? 0;
    };
    const move = (event: TouchEvent) => {
      const [touch] = event.touches;
      if (touch && touch.clientY > start && !scroller?.scrollTop) event.preventDefault();
    };
    content.addEventListener('touchstart', begin, { passive: true });
    // Only a listener that isn't passive can prevent anything.
    content.addEventListener('touchmove', move, { passive: false });
    return () => {
      content.removeEventListener('touchstart', begin);
      content.removeEventListener('touchmove', move);
    };
  }, []);

  return (
    <View ref={view} style={{ flexGrow: 1 }}>
      {children}
    </View>
  );
}
