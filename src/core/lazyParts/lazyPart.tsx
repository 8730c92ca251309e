import { useEffect, useState, type ComponentType } from 'react';
import { Platform } from 'react-native';

import { loadInTurn } from './loadInTurn';
import { loadWithAssets } from './loadWithAssets';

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
  let Part: ComponentType<Props> | undefined;
  const ensureLoaded = async () => {
    Part ??= await loadWithAssets(load);
  };
  parts.add(ensureLoaded);

  function LazyPart(props: Props) {
    const [isLoaded, setLoaded] = useState(Part !== undefined);
    useEffect(() => {
      if (isLoaded) return;
      const start = () =>
        request(ensureLoaded).then(
          () => setLoaded(true),
          () => undefined,
        );
      void start();
      // In a browser the code comes over the network, so loading can fail.
      const timer = setInterval(start, RETRY_MS);
      return () => clearInterval(timer);
    }, [isLoaded]);
    const Shown = Part ?? Fallback;
    return <Shown {...props} />;
  }
  return Object.assign(LazyPart, { load: ensureLoaded, isLoaded: () => Part !== undefined });
}

/**
 * A component that isn't needed for the first screen, so its code is loaded
 * later. `Fallback` is shown until then.
 */
export const lazyPart = <Props extends object>(
  load: Load<Props>,
  Fallback: ComponentType<Props> = () => null,
) => createPart(load, Fallback, start => start());

/**
 * A component that nobody waits for, so browsers load its code after all that was requested before. Phones have the
 * code already.
 */
export const backgroundPart = <Props extends object>(load: Load<Props>) =>
  createPart(load, () => null, Platform.OS === 'web' ? loadInTurn : start => start());
