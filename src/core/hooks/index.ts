export { useSafeDimensions, useViewport } from '@/core/theme';
export { sleep as timeout } from '@/lib/utils';
export { onReconnect, useIsConnected } from '@/services/network';
export { useAppState } from './useAppState';
export { useClipboard, useKeyboardShowing } from './device';
export { useDebounced, useSecondsUntil, useTask } from './timing';
export {
  useCurrentDay,
  useHideSplash,
  useOnBackground,
  useOnLifecycleEvents,
  useOnRestart,
  useOnDayChange,
  useOnMidnight,
  useToday,
} from './lifecycle';
export { useOnce, useOnChange, usePrevious, useSkipFirstRenderEffect } from './useOnChange';
export { useHeadingFocus } from './useHeadingFocus';
export { useReturningFocus } from './useReturningFocus';
export { ActionSheetContext, type OpenSheet, useShowActionSheet } from './useShowActionSheet';
export { useEmailValidator, usePasswordValidator } from './validators';
