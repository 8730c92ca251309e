import { Column } from '../layout/Column';
import type { ColumnProps } from '../layout/Column';
import { useInWindow } from './useInWindow';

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
