import type { Call } from '../http/Call';

/** What every finished activity counts for, whichever kind it was. */
export function finishActivity({ me, day, now }: Call) {
  me.activeDays[day] = now;
}
