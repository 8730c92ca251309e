import type { StreakDay } from '../../contract/progress';
import type { Person } from './Person';

const DAY = 86_400_000;

const neighbour = (day: string, distance: number) =>
  new Date(Date.parse(day) + distance * DAY).toISOString().slice(0, 10);

function lengthEndingOn({ activeDays }: Person, day: string): number {
  let length = 0;
  for (let one = day; one in activeDays; one = neighbour(one, -1)) length += 1;
  return length;
}

/** Days in a row with an activity. Today's activity may still follow. */
export const currentStreak = (person: Person, today: string): number =>
  lengthEndingOn(person, today) || lengthEndingOn(person, neighbour(today, -1));

/** Five active days in a row fill the connection meter. */
export const meterScore = (person: Person, today: string): number =>
  person.simulatedMeter ?? Math.min(100, 20 * currentStreak(person, today));

export const longestStreak = (person: Person): number =>
  Math.max(0, ...Object.keys(person.activeDays).map(day => lengthEndingOn(person, day)));

export const lastActivity = ({ activeDays }: Person): number =>
  Math.max(0, ...Object.values(activeDays));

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
