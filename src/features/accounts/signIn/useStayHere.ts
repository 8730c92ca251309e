import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { isAuthenticated } from '@/core/identity';

/** No way back leaves the screen until somebody is signed in, since nothing behind it would work. */
export function useStayHere(isRequired: boolean) {
  const navigation = useNavigation();
  useEffect(() => {
    navigation.setOptions({ gestureEnabled: !isRequired });
    if (!isRequired) return;
    return navigation.addListener('beforeRemove', event => {
      if (!isAuthenticated()) event.preventDefault();
    });
  }, [navigation, isRequired]);
}
