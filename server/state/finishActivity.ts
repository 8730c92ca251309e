import type { Call } from '../http/Call';

/** What every finished activity counts for, whichever kind it was. Call it once for each. */
export function finishActivity({ me, day, now }: Call) {
  me.activeDays[day] = now;
  for (const [id, challenge] of Object.entries(me.challenges))
    if (id.endsWith(day.slice(0, 7)) && !challenge.left) challenge.finished += 1;
}
