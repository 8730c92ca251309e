import { useNavigationState, useRoute } from '@react-navigation/native';
import {
  createStackNavigator,
  type StackNavigationOptions,
  TransitionPresets,
} from '@react-navigation/stack';
import {
  type ComponentProps,
  createContext,
  type ReactElement,
  useCallback,
  useContext,
  useEffect,
  useRef,
  useState,
} from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { inertUnless } from '@/components/pagers/SwiperPage';
import { PressShield } from '@/components/pressing/PressShield';
import { useHeadingFocus, useReturningFocus } from '@/core/hooks';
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

/** A ref that tells whether the stack around a screen is already shown. */
const IsStackShown = createContext({ current: false });

/**
 * A screen with a shield that covers it while it arrives: because it opens, replaces the stack's first screen, or the
 * screen above it closes. A screen that its stack starts with is there at once.
 */
function ShieldedScreen({ children }: { children: ReactElement }) {
  const { key } = useRoute();
  const isOnTop = useNavigationState(({ routes, index }) => routes[index]?.key === key);
  const isFirst = useNavigationState(({ routes }) => routes[0]?.key === key);
  const isStackShown = useContext(IsStackShown);
  const [wasThere] = useState(() => isFirst && !isStackShown.current);
  useReturningFocus(isOnTop);
  const screen = useHeadingFocus(isOnTop, wasThere);
  return (
    <>
      {/* Browsers would still let the keyboard into a screen that can be seen below a transparent one. */}
      <View ref={screen} {...inertUnless(isOnTop)} style={styles.screen}>
        {children}
      </View>
      <PressShield isVisible={isOnTop} wasThere={wasThere} />
    </>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });

const withShield = ({ children }: { children: ReactElement }) => (
  <ShieldedScreen>{children}</ShieldedScreen>
);

/** A stack whose screens can't be pressed by accident. */
export function stackNavigator() {
  const Stack = createStackNavigator();
  function Navigator(props: ComponentProps<typeof Stack.Navigator>) {
    const isShown = useRef(false);
    useEffect(() => void (isShown.current = true), []);
    return (
      <IsStackShown value={isShown}>
        <Stack.Navigator screenLayout={withShield} {...props} />
      </IsStackShown>
    );
  }
  return { ...Stack, Navigator };
}
