import { useCallback } from 'react';

import {
  NavigationOptionsActionType,
  useAppDispatch,
  useAppSelector,
  type NavigationOptionsState,
} from '@/core/store';

/** Whether a swipe goes back from the conversation screens: not while it would move a video. */
export function useNavigationOptions() {
  const gestureEnabled = useAppSelector(state => state.navigationOptions.gestureEnabled);
  const dispatch = useAppDispatch();
  const setGestureEnabled = useCallback(
    (payload: Partial<NavigationOptionsState>) =>
      void dispatch({ type: NavigationOptionsActionType.SetData, payload }),
    [dispatch],
  );
  return { gestureEnabled, setGestureEnabled };
}
