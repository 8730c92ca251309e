import { useRef, useState } from 'react';
import { Dimensions } from 'react-native';
import type { View } from 'react-native';

/** Whether a view has ever been laid out above the lower edge of the window. */
export function useInWindow() {
  const ref = useRef<View>(null);
  const [isInWindow, setInWindow] = useState(false);
  const measure = () => {
    if (isInWindow) return;
    ref.current?.measureInWindow((_, y) => setInWindow(y < Dimensions.get('window').height));
  };
  return { ref, isInWindow, measure };
}
