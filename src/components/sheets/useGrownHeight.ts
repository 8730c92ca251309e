import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** The greatest height that something has had so far. */
export function useGrownHeight() {
  const [height, setHeight] = useState(0);
  const onLayout = useCallback(({ nativeEvent }: LayoutChangeEvent) => {
    setHeight(known => Math.max(known, nativeEvent.layout.height));
  }, []);
  return { height, onLayout };
}
