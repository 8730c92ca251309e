import { useEffect, useRef } from 'react';
import type { AppStateStatus } from 'react-native';

import { useEffectEvent } from '@/lib/hooks';

import { useAppState } from './useAppState';

interface LifecycleEvents {
  /** At every return to the foreground, and on first showing unless `skipFirst`. */
  onForeground: () => void;
  /** Once for every departure from the foreground. */
  onBackground?: () => void;
  options?: { skipFirst?: boolean };
}

const isAway = (state: AppStateStatus | undefined) =>
  state === 'background' || state === 'inactive';

export const useOnLifecycleEvents = ({
  onForeground,
  onBackground,
  options,
}: LifecycleEvents): void => {
  const state = useAppState();
  const previous = useRef<AppStateStatus>(undefined);
  const onMove = useEffectEvent((from: AppStateStatus | undefined) => {
    const isFirst = from === undefined;
    if (state === 'active' && (isFirst ? !options?.skipFirst : isAway(from))) onForeground();
    else if (from === 'active' && isAway(state)) onBackground?.();
  });
  useEffect(() => {
    const from = previous.current;
    previous.current = state;
    onMove(from);
  }, [state]);
};
