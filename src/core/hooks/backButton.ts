import { BackHandler } from 'react-native';

/**
 * Until the returned function is called, the phone's back button calls `handle` instead of leaving the screen. If
 * there are several, it calls the one that was added last.
 */
export function onBackButton(handle: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    handle();
    return true;
  });
  return () => subscription.remove();
}
