import { TransitionPresets, type StackNavigationOptions } from '@react-navigation/stack';
import { useCallback } from 'react';
import { Platform } from 'react-native';

import {
  NavigationOptionsActionType,
  useAppDispatch,
  useAppSelector,
  type NavigationOptionsState,
} from '@/core/store';
import { Colors } from '@/core/theme';

const base: StackNavigationOptions = {
  headerShown: false,
  cardStyle: { flex: 1, backgroundColor: Colors.backgroundColor },
};

/** Browsers have no transitions, as these would render every screen twice. */
const transition = (preset: StackNavigationOptions) => (Platform.OS === 'web' ? {} : preset);

/** Options for screens that slide in from the side and can be swiped back. */
export const stackOptions: StackNavigationOptions = {
  ...base,
  ...transition(TransitionPresets.SlideFromRightIOS),
  gestureEnabled: true,
};

/** A screen that rises over the others. */
export const modalOptions: StackNavigationOptions = {
  ...base,
  ...transition(TransitionPresets.ModalSlideFromBottomIOS),
  presentation: 'modal',
};

/** Used together with `modalOptions`. The screen below stays visible. */
export const transparentModalOptions: StackNavigationOptions = {
  presentation: 'transparentModal',
  cardStyle: { flex: 1, backgroundColor: 'transparent' },
};

/** Whether a swipe goes back on the conversation screens. It is off while a swipe would seek in a video. */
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

export { createStackNavigator as stackNavigator } from '@react-navigation/stack';
