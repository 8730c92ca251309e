import { useNavigation } from '@react-navigation/native';
import { useEffect, useState, type ComponentType } from 'react';

import { Error as ErrorView } from '@/components';
import { logError } from '@/core/logging';
import { onReconnect } from '@/services/network';

import { LateLoading } from '../start/LateLoading';
import { loadedScreen, loadScreen } from './loadScreen';
import type { ScreenName } from './screenNames';
import { type LoadScreen, screens } from './screens';

interface Outcome {
  Screen?: ComponentType;
  hasFailed?: boolean;
}

/**
 * A screen whose code loads when it is first shown. In a browser the code comes over the network, so it can
 * take its time or fail to come.
 */
export function lazyScreen(load: LoadScreen): ComponentType {
  const attempt = async (): Promise<Outcome> => {
    try {
      return { Screen: await loadScreen(load) };
    } catch (error) {
      logError(error, 'Could not load a screen');
      return { hasFailed: true };
    }
  };

  return function LazyScreen() {
    const navigation = useNavigation();
    const [{ Screen, hasFailed }, setOutcome] = useState<Outcome>(() => ({
      Screen: loadedScreen(load),
    }));

    const start = () => attempt().then(setOutcome);
    useEffect(() => {
      if (Screen) return;
      start();
      return onReconnect(start);
    }, [Screen]);

    if (Screen) return <Screen />;
    if (!hasFailed) return <LateLoading />;
    const goBack = navigation.canGoBack() ? navigation.goBack : undefined;
    return <ErrorView source="screen" retry={start} goBack={goBack} />;
  };
}

const made = new Map<ScreenName, ComponentType>();

/** The component that a route shows: the same one each time, as another would start afresh. */
export function screenOf(name: ScreenName): ComponentType {
  const component = made.get(name) ?? lazyScreen(screens[name]);
  made.set(name, component);
  return component;
}
