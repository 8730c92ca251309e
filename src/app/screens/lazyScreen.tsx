import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { Container, DelayedLoading, Error as ErrorView } from '@/components';
import { lazyCode, loadAtOnce, loadInTurn } from '@/core/lazyParts';
import { logError } from '@/core/logging';
import { loadCurrentTexts } from '@/core/texts';
import { onReconnect } from '@/services/network';

import type { ScreenName } from './screenNames';
import { type LoadScreen, screens } from './screens';

/** Whether the screen lies over others, perhaps as the first of a stack such as the settings. Tabs don't. */
function isOnTop(navigation: NavigationProp<ParamListBase> | undefined): boolean {
  const { type, index = 0 } = navigation?.getState() ?? {};
  return type === 'stack' && (index > 0 || isOnTop(navigation?.getParent()));
}

/** A screen whose code is loaded when it is first shown. In a browser this can be slow, or fail. */
export function lazyScreen(load: LoadScreen, loadAssets?: () => Promise<void>) {
  const code = lazyCode(load, loadAssets);

  function LazyScreen() {
    const navigation = useNavigation<NavigationProp<ParamListBase>>();
    const [state, setState] = useState(code.get() ? 'ready' : 'loading');
    const start = () =>
      loadAtOnce(code.load).then(
        () => setState('ready'),
        error => {
          logError(error, 'Could not load a screen');
          setState('failed');
        },
      );
    const isReady = state === 'ready';
    useEffect(() => {
      if (isReady) return;
      void start();
      return onReconnect(start);
    }, [isReady]);

    const Screen = code.get();
    if (Screen) return <Screen />;
    const goBack = navigation.canGoBack() ? navigation.goBack : undefined;
    if (state === 'loading')
      return <DelayedLoading goBack={isOnTop(navigation) ? goBack : undefined} />;
    return (
      // Some screens lie over others that stay visible.
      <Container fill inline="bg:@backgroundColor">
        <ErrorView source="screen" retry={start} goBack={goBack} />
      </Container>
    );
  }
  return Object.assign(LazyScreen, { load: code.load });
}

/** The first page has its texts and icons already, and Today its icons. */
const assets: { [Name in ScreenName]?: () => Promise<void> } = {
  AppOnboarding: async () => undefined,
  Today: loadCurrentTexts,
};

const components = new Map<LoadScreen, ReturnType<typeof lazyScreen>>();

/** The component for a route. It is cached, as a new component would remount the screen. */
export function screenOf(name: ScreenName) {
  const load = screens[name];
  const component = components.get(load) ?? lazyScreen(load, assets[name]);
  components.set(load, component);
  return component;
}

/** Loads code ahead of its first use, in this order. When that fails, the screen itself tries again. */
export async function preloadScreens(names: readonly ScreenName[]) {
  for (const name of names) await loadInTurn(screenOf(name).load).catch(() => undefined);
}
