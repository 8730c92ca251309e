import { useRoute } from '@react-navigation/native';
import type { ComponentType } from 'react';

type IdParam = 'id' | 'packId' | 'coupleGameId';

/** A link can open another item on a screen that is already open. The key resets the screen's state then. */
export const keyedScreen = (param: IdParam, Screen: ComponentType) =>
  function KeyedScreen() {
    const params = useRoute().params as Partial<Record<IdParam, string>> | undefined;
    return <Screen key={params?.[param]} />;
  };
