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

/** Browsers show none; the styles between its two ends would only have every screen drawn twice. */
const transition = (preset: StackNavigationOptions) => (Platform.OS === 'web' ? {} : preset);

/** A screen that slides in from the side and goes back by a swipe. */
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

/** Laid over `modalOptions`: the screen below stays in sight. */
export const transparentModalOptions: StackNavigationOptions = {
  presentation: 'transparentModal',
  cardStyle: { flex: 1, backgroundColor: 'transparent' },
};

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

export { createStackNavigator as stackNavigator } from '@react-navigation/stack';
