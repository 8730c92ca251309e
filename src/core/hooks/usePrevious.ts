import { useEffect, useRef } from 'react';

/** Nothing at first, the old value while it changes, and the current one after that. */
export const usePrevious = <Value>(value: Value): Value | undefined => {
  const recorded = useRef<Value>(undefined);
  useEffect(() => {
    recorded.current = value;
  }, [value]);
  // eslint-disable-next-line react-hooks/refs -- what the last render left behind is the answer
  return recorded.current;
};
