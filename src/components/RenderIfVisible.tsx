import { type PropsWithChildren, useRef, useState } from 'react';
import { Dimensions, View } from 'react-native';

import { Column, type ColumnProps } from './layout/boxes';

/** `RenderIfVisible` as a column. */
export function RenderWhenVisible({ children, onLayout, ...column }: ColumnProps) {
  const { ref, isInWindow, measure } = useInWindow();
  return (
    <Column
      {...column}
      ref={ref}
      onLayout={event => {
        measure();
        onLayout?.(event);
      }}
    >
      {isInWindow ? children : null}
    </Column>
  );
}

/** Whether a view has ever been laid out above the lower edge of the window. */
function useInWindow() {
  const ref = useRef<View>(null);
  const [isInWindow, setInWindow] = useState(false);
  const measure = () => {
    if (isInWindow) return;
    ref.current?.measureInWindow((_, y) => setInWindow(y < Dimensions.get('window').height));
  };
  return { ref, isInWindow, measure };
}

/** Draws its children once there is a place for them in the window, and keeps them. */
export function RenderIfVisible({ children }: PropsWithChildren) {
  const { ref, isInWindow, measure } = useInWindow();
  return (
    <View ref={ref} onLayout={measure}>
      {isInWindow ? children : null}
    </View>
  );
}
