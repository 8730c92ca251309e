import { useEffect, useReducer, type ComponentType, type ReactNode } from 'react';

import { onReconnect } from '@/services/network';

const parts = new Set<() => Promise<unknown>>();

/** Loads the code of every part that a screen may show, so that none is waited for. What fails is tried again later. */
export const loadParts = () => Promise.allSettled([...parts].map(load => load()));

/** A component that the first screen can do without: its code loads later, and until then its place holds `meanwhile`. */
export function lazyPart<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  meanwhile: ReactNode = null,
) {
  let Part: ComponentType<Props> | undefined;
  const makeSure = async () => {
    Part ??= await load();
  };
  parts.add(makeSure);

  function LazyPart(props: Props) {
    const [, redraw] = useReducer((times: number) => times + 1, 0);
    useEffect(() => {
      if (Part) return;
      const start = () => void makeSure().then(redraw, () => undefined);
      start();
      // In a browser the code comes over the network, so it can fail to come.
      return onReconnect(start);
    }, []);
    return Part ? <Part {...props} /> : meanwhile;
  }
  return Object.assign(LazyPart, { load: makeSure });
}
