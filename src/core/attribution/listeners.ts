import type { AttributionRecord, DeferredLink } from '@/services/attribution';

type Listener<Event> = (event: Event) => void;

const listenersTo = <Event>() => {
  const listeners = new Set<Listener<Event>>();
  return {
    /** Returns a function that unsubscribes. */
    add(listener: Listener<Event>) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    tell: (event: Event) => listeners.forEach(listener => listener(event)),
  };
};

export const deferredLinks = listenersTo<DeferredLink>();
const attributions = listenersTo<AttributionRecord>();

export const tellAttribution = attributions.tell;

/** For good: it hears of every change of where the install is said to come from. */
export const addAttributionListener = (listener: Listener<AttributionRecord>): void =>
  void attributions.add(listener);
