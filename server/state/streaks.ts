import type { StreakDay, StreakResult } from '../../contract/progress';
import type { Person } from './Person';

const DAY = 86_400_000;

const neighbour = (day: string, distance: number) =>
  new Date(Date.parse(day) + distance * DAY).toISOString().slice(0, 10);

function lengthEndingOn({ activeDays }: Person, day: string): number {
  let length = 0;
  for (let one = day; one in activeDays; one = neighbour(one, -1)) length += 1;
  return length;
}

/** The day on which the current streak ends. Today's activity may still follow. */
const lastDayOf = ({ activeDays }: Person, today: string) =>
  today in activeDays ? today : neighbour(today, -1);

/** Days in a row with an activity. Without a network, the app counts by the same rule: `streakAfterActivity`. */
export const currentStreak = (person: Person, today: string): number =>
  lengthEndingOn(person, lastDayOf(person, today));

/**
 * The streak with its last day as midnight in UTC. The time of the activity would belong to
 * another day once the user has travelled to another time zone.
 */
export function openStreak(person: Person, today: string): StreakResult['streak'] {
  const days = currentStreak(person, today);
  return days ? { days, lastGoalUserTimestamp: Date.parse(lastDayOf(person, today)) } : undefined;
}

/** Five active days in a row fill the connection meter. */
export const meterScore = (person: Person, today: string): number =>
  person.simulatedMeter ?? Math.min(100, 20 * currentStreak(person, today));

export const longestStreak = (person: Person): number =>
  Math.max(0, ...Object.keys(person.activeDays).map(day => lengthEndingOn(person, day)));

export const streakCalendar = ({ activeDays }: Person): Record<string, StreakDay> =>
  Object.fromEntries(
    Object.keys(activeDays).map(day => [
      day,
      {
        marked: true,
        start: !(neighbour(day, -1) in activeDays),
        end: !(neighbour(day, 1) in activeDays),
      },
    ]),
  );
