const HOUR = 3_600_000;

/** Whole days until a date; a day that has begun counts, an hour that has begun doesn't. */
export function daysFromNow(date: Date | string | number, now = Date.now()): number {
  const hours = Math.trunc((new Date(date).getTime() - now) / HOUR);
  // No negative zero.
  return Math.ceil(hours / 24) + 0;
}
