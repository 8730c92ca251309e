// Gestures need only this from `react-native-reanimated`, whose index would pull in everything else.
import Animated, { setGestureState, useEvent, useSharedValue } from 'react-native-reanimated';

export { setGestureState, useEvent, useSharedValue };
export default Animated;
