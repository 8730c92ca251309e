import { useEffect, useState, type ComponentType } from 'react';
import { Platform } from 'react-native';

import { lazyCode } from './lazyCode';
import { loadAtOnce, loadInTurn } from './loadInTurn';

const RETRY_MS = 2000;

const parts = new Set<() => Promise<unknown>>();

/** Loads the code of all lazy parts, in the order of their declaration. */
export async function loadParts() {
  for (const load of parts) await loadInTurn(load).catch(() => undefined);
}

type Load<Props> = () => Promise<ComponentType<Props>>;

function createPart<Props extends object>(
  load: Load<Props>,
  Fallback: ComponentType<Props>,
  request: typeof loadInTurn,
) {
  const code = lazyCode(load);
  const isLoaded = () => code.get() !== undefined;
  parts.add(code.load);

  function LazyPart(props: Props) {
    const [isReady, setReady] = useState(isLoaded);
    useEffect(() => {
      if (isReady) return;
      const start = () =>
        request(code.load).then(
          () => setReady(true),
          () => undefined,
        );
      void start();
      // In a browser the code comes over the network, so loading can fail.
      const timer = setInterval(start, RETRY_MS);
      return () => clearInterval(timer);
    }, [isReady]);
    const Shown = code.get() ?? Fallback;
    return <Shown {...props} />;
  }
  return Object.assign(LazyPart, { load: code.load, isLoaded });
}

/**
 * A component that isn't needed for the first screen, so its code is loaded
 * later. `Fallback` is shown until then.
 */
export const lazyPart = <Props extends object>(
  load: Load<Props>,
  Fallback: ComponentType<Props> = () => null,
) => createPart(load, Fallback, loadAtOnce);

/**
 * A component that nobody waits for, so browsers load its code after all that was requested before. Phones have the
 * code already.
 */
export const backgroundPart = <Props extends object>(load: Load<Props>) =>
  createPart(load, () => null, Platform.OS === 'web' ? loadInTurn : loadAtOnce);
