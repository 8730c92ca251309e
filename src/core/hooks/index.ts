export { useSafeDimensions, useViewport } from '@/core/theme';
export { sleep as timeout } from '@/lib/utils';
export { onReconnect, useIsConnected } from '@/services/network';
export { useAppState } from './lifecycle/useAppState';
export { useClipboard } from './useClipboard';
export { useDebounced } from './useDebounced';
export { useHideSplash } from './useHideSplash';
export { useKeyboardShowing } from './useKeyboardShowing';
export {
  useOnBackground,
  useOnLifecycleEvents,
  useOnRestart,
} from './lifecycle/useOnLifecycleEvents';
export { useOnce, useOnChange, usePrevious, useSkipFirstRenderEffect } from './useOnChange';
export { useOnDayChange, useToday } from './lifecycle/useToday';
export { useSecondsUntil } from './useSecondsUntil';
export { useShowActionSheet } from './useShowActionSheet';
export { useTask } from './useTask';
export { useEmailValidator, usePasswordValidator } from './validators';
