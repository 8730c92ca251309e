/**
 * What reaches the app from outside, for one listener at a time. What comes while nobody listens
 * waits for the next one, as the push that started the app does.
 */
export function inlet<Event>() {
  const waiting: Event[] = [];
  let listener: ((event: Event) => void) | undefined;
  return {
    isOpen: () => Boolean(listener),
    send(event: Event) {
      if (listener) listener(event);
      else waiting.push(event);
    },
    /** Returns what ends it. */
    listen(next: (event: Event) => void) {
      listener = next;
      waiting.splice(0).forEach(next);
      return () => {
        if (listener === next) listener = undefined;
      };
    },
  };
}
