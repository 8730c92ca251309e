import type { TouchableOpacity } from 'react-native';
import { TouchableOpacity as GestureTouchable } from 'react-native-gesture-handler';

// Both accept the same props, but their types aren't compatible.
export const Touchable = GestureTouchable as unknown as typeof TouchableOpacity;
