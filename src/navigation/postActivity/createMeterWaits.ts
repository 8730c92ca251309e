interface MeterPayload {
  score: number;
}

/** How long the queue waits, in milliseconds, for what the service has to tell about an activity. */
export const LONGEST_WAIT_MS = 10_000;

export function createMeterWaits() {
  const waiting: ((payload?: MeterPayload) => void)[] = [];
  return {
    /** Nothing, when no word comes in time. */
    next: () =>
      new Promise<MeterPayload | undefined>(resolve => {
        const end = (payload?: MeterPayload) => {
          clearTimeout(timer);
          waiting.splice(waiting.indexOf(end), 1);
          resolve(payload);
        };
        const timer = setTimeout(end, LONGEST_WAIT_MS);
        waiting.push(end);
      }),
    /** Goes to the activity that has waited longest; without one it means nothing. */
    arrive: (payload: MeterPayload) => waiting[0]?.(payload),
  };
}
