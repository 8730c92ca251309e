import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect, useState, type ComponentType } from 'react';

import { Container, Error as ErrorView } from '@/components';
import { loadAtOnce } from '@/core/lazyParts';
import { logError } from '@/core/logging';
import { onReconnect } from '@/services/network';

import { DelayedLoading } from '../start/DelayedLoading';
import { loadedScreen, loadScreen } from './loadScreen';
import type { ScreenName } from './screenNames';
import { type LoadScreen, screens } from './screens';

interface Outcome {
  Screen?: ComponentType;
  hasFailed?: boolean;
}

/** Whether the screen lies over others. A tab has no button to go back. */
const isOnTop = (navigation: NavigationProp<ParamListBase>) => {
  const { type, index } = navigation.getState();
  return type === 'stack' && index > 0;
};

/** A screen whose code is loaded when it is first shown. In a browser this can be slow, or fail. */
export function lazyScreen(load: LoadScreen): ComponentType {
  const attempt = async (): Promise<Outcome> => {
    try {
      return { Screen: await loadAtOnce(() => loadScreen(load)) };
    } catch (error) {
      logError(error, 'Could not load a screen');
      return { hasFailed: true };
    }
  };

  return function LazyScreen() {
    const navigation = useNavigation<NavigationProp<ParamListBase>>();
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
    const goBack = navigation.canGoBack() ? navigation.goBack : undefined;
    if (!hasFailed) return <DelayedLoading goBack={isOnTop(navigation) ? goBack : undefined} />;
    return (
      // Some screens lie over others that stay visible.
      <Container fill inline="bg:@backgroundColor">
        <ErrorView source="screen" retry={start} goBack={goBack} />
      </Container>
    );
  };
}

const components = new Map<ScreenName, ComponentType>();

/** The component for a route. It is cached, as a new component would remount the screen. */
export function screenOf(name: ScreenName): ComponentType {
  const component = components.get(name) ?? lazyScreen(screens[name]);
  components.set(name, component);
  return component;
}
