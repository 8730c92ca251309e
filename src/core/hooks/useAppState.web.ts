import { useSyncExternalStore } from 'react';
import type { AppStateStatus } from 'react-native';

let hasFocus = true;

/** Returns a function that unsubscribes. */
export const followAppState = (onChange: () => void) => {
  const ended = new AbortController();
  const { signal } = ended;
  const onFocusChange = ({ type }: Event) => {
    hasFocus = type === 'focus';
    onChange();
  };
  document.addEventListener('visibilitychange', onChange, { signal });
  window.addEventListener('focus', onFocusChange, { signal });
  window.addEventListener('blur', onFocusChange, { signal });
  return () => ended.abort();
};

const read = (): AppStateStatus =>
  document.hidden ? 'background' : hasFocus ? 'active' : 'inactive';

/** Two windows can be visible side by side, so a window without the focus counts as left too. */
export const useAppState = () => useSyncExternalStore(followAppState, read);
