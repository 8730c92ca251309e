import { useOnce } from '../useOnChange';
import { useOnLifecycleEvents } from './useOnLifecycleEvents';

/** Runs at every return to the foreground and, if wanted, once after the first render. */
export const useOnRestart = (fn: () => void, runOnMount = false): void => {
  useOnLifecycleEvents({ onForeground: fn, options: { skipFirst: true } });
  useOnce(() => {
    if (runOnMount) fn();
  });
};
