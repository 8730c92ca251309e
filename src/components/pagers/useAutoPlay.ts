import { useEffect } from 'react';
import { useReducedMotion } from 'react-native-reanimated';

/** Calls `turn` again and again, unless the system asks for less motion. Each new `page` begins a new wait. */
export function useAutoPlay(isOn: boolean, ms: number, page: number, turn: () => void) {
  const isCalm = useReducedMotion();
  useEffect(() => {
    if (!isOn || isCalm) return;
    const timer = setTimeout(turn, ms);
    return () => clearTimeout(timer);
  }, [isOn, isCalm, ms, page, turn]);
}
