export { useSafeAreaFrame as useFrame } from 'react-native-safe-area-context';
