import { render, renderHook, screen } from '@testing-library/react-native';
import { createElement, Suspense } from 'react';
import { AppState, Text, type AppStateStatus } from 'react-native';

import { countAppStateListeners, moveTo } from '@tests/appState';

import {
  useOnBackground,
  useOnDayChange,
  useOnLifecycleEvents,
  useOnMidnight,
  useOnRestart,
  useToday,
} from '.';

beforeEach(() => {
  AppState.currentState = 'active';
});

const away: AppStateStatus[] = ['inactive', 'background'];

test('calls back at each step from the foreground to the background', () => {
  const onLeave = jest.fn();
  const { unmount } = renderHook(() => useOnBackground(onLeave));
  moveTo(...away);
  expect(onLeave).toHaveBeenCalledTimes(2);
  moveTo('active');
  expect(onLeave).toHaveBeenCalledTimes(2);
  unmount();
  expect(countAppStateListeners()).toBe(0);
});

test('ignores the way to the background if the app wasn’t active before', () => {
  AppState.currentState = 'background';
  const onLeave = jest.fn();
  renderHook(() => useOnBackground(onLeave));
  moveTo('inactive');
  expect(onLeave).not.toHaveBeenCalled();
  moveTo('active', 'background');
  expect(onLeave).toHaveBeenCalledTimes(1);
});

test.each([
  [false, ['front', 'back', 'front', 'back', 'front']],
  [true, ['back', 'front', 'back', 'front']],
])(
  'calls back once for each change between foreground and background (without the first: %s)',
  (skipFirst, expected) => {
    const events: string[] = [];
    renderHook(() =>
      useOnLifecycleEvents({
        onForeground: () => events.push('front'),
        onBackground: () => events.push('back'),
        options: { skipFirst },
      }),
    );
    moveTo(...away, 'active', 'inactive', 'active');
    expect(events).toEqual(expected);
  },
);

test.each([
  [true, 2],
  [false, 1],
])(
  'a return to the foreground counts as a restart (and the first render: %s)',
  (runOnMount, times) => {
    const fn = jest.fn();
    renderHook(() => useOnRestart(fn, runOnMount));
    moveTo('background', 'inactive', 'background', 'active');
    expect(fn).toHaveBeenCalledTimes(times);
  },
);

test('notices a new day when the app changes its state, not at midnight', () => {
  jest.useFakeTimers({ now: new Date('2026-12-17T23:59') });
  const onDay = jest.fn();
  const { rerender } = renderHook(() => useOnDayChange(onDay));
  jest.setSystemTime(new Date('2026-12-18T00:01'));
  rerender({});
  expect(onDay).not.toHaveBeenCalled();
  moveTo('inactive', 'active');
  expect(onDay.mock.calls).toEqual([['2026-12-18', '2026-12-17']]);
  jest.useRealTimers();
});

const never = { then: () => undefined };

/** Suspends the content of a hidden tab, as the navigator does. */
function Freeze({ isFrozen }: { isFrozen: boolean }) {
  if (isFrozen) throw never;
  return null;
}

test('a tab that was hidden at midnight shows the new day', () => {
  jest.useFakeTimers({ now: new Date('2026-12-17T22:00') });
  const Tab = () => createElement(Text, null, useToday());
  const tab = (isFrozen: boolean) =>
    createElement(Suspense, null, createElement(Freeze, { isFrozen }), createElement(Tab));
  const { rerender } = render(tab(false));
  rerender(tab(true));
  moveTo('background');
  jest.setSystemTime(new Date('2026-12-18T08:00'));
  moveTo('active');
  rerender(tab(false));
  expect(screen.getByText('2026-12-18')).toBeTruthy();
  jest.useRealTimers();
});

test('calls back at each midnight while the app is open, and again for a service whose clock is behind', () => {
  jest.useFakeTimers({ now: new Date('2026-12-17T23:59') });
  const onMidnight = jest.fn();
  renderHook(() => useOnMidnight(onMidnight));
  jest.advanceTimersByTime(59_000);
  expect(onMidnight).not.toHaveBeenCalled();
  jest.advanceTimersByTime(2_000);
  expect(onMidnight).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(60_000);
  expect(onMidnight).toHaveBeenCalledTimes(2);
  jest.advanceTimersByTime(86_400_000);
  expect(onMidnight).toHaveBeenCalledTimes(4);
  jest.useRealTimers();
});
