import { hide, setOptions } from 'expo-splash-screen';
import { useEffect, useReducer, useRef, useState } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

import { formatDate, nextMidnight, nowDate } from '@/core/dates';
import { useEffectEvent } from '@/lib/hooks';

import { followAppState, useAppState } from './useAppState';
import { useOnce, useOnChange } from './useOnChange';

interface LifecycleEvents {
  /** Called whenever the app returns to the foreground and, unless `skipFirst`, on mount. */
  onForeground: () => void;
  /** Called once each time the app leaves the foreground. */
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

/** Runs whenever the app returns to the foreground and, with `runOnMount`, once after the first render. */
export const useOnRestart = (fn: () => void, runOnMount = false): void => {
  useOnLifecycleEvents({ onForeground: fn, options: { skipFirst: true } });
  useOnce(() => {
    if (runOnMount) fn();
  });
};

/**
 * Runs whenever the app leaves the foreground, and again if it goes from "inactive" to the background. It
 * doesn't wait for a render, so that the screen lock appears in time.
 */
export const useOnBackground = (fn: () => void): void => {
  const onLeave = useEffectEvent(fn);
  useEffect(() => {
    let hasBeenActive = AppState.currentState === 'active';
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') hasBeenActive = true;
      else if (hasBeenActive) onLeave();
    });
    return () => subscription.remove();
  }, []);
};

export const useOnDayChange = (
  callback: (today: string, before: string | undefined) => void,
): void => useOnChange(useToday(), callback);

const readToday = () => formatDate(nowDate());

/**
 * The local day as "yyyy-MM-dd". It changes only when the app moves to the foreground or
 * background, not while the user is looking.
 */
export function useToday(): string {
  const [today, setToday] = useState(readToday);
  // Read in the listener, because a hidden tab doesn't render while the app leaves and returns.
  useEffect(() => followAppState(() => setToday(readToday())), []);
  return today;
}

const MINUTE = 60_000;

/**
 * Runs when a new day begins while the app is open, and again a minute later: if the device's clock is fast, the
 * service still answers for the day before at first. For a day that has begun in the background there is
 * `useOnDayChange`.
 */
export const useOnMidnight = (callback: () => void): void => {
  const state = useAppState();
  const onMidnight = useEffectEvent(callback);
  // Timers stop in the background, so a new one starts when the app returns.
  useEffect(() => {
    let timers: ReturnType<typeof setTimeout>[];
    const wait = () => {
      const left = nextMidnight() - Date.now();
      const repeat = () => {
        onMidnight();
        wait();
      };
      timers = [setTimeout(onMidnight, left), setTimeout(repeat, left + MINUTE)];
    };
    wait();
    return () => timers.forEach(clearTimeout);
  }, [state]);
};

/** Like `useToday`, but it also changes at midnight while the user is looking. */
export function useCurrentDay(): string {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useToday();
  useOnMidnight(redraw);
  return readToday();
}

const MS_TO_DRAW = 50;

/** Fades out the launch screen after the first screen was drawn. */
export const useHideSplash = (): void =>
  useOnce(() => {
    setTimeout(() => {
      setOptions({ fade: true });
      hide();
    }, MS_TO_DRAW);
  });
