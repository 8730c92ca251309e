import { gameIds } from '../../content/game';
import { quizIds } from '../../content/quiz';
import type { Call } from '../../http/Call';

const WEEK = 7 * 86_400_000;

/** Counted from the day on which both partners had an account, so that both see the same content. */
function weekOf({ me, partner, day }: Call): number {
  const days = [me, partner].map(person => person?.profile.created.slice(0, 10) ?? '');
  const since = days.sort().at(-1) ?? day;
  return Math.max(0, Math.floor((Date.parse(day) - Date.parse(since)) / WEEK));
}

/** One quiz and one game a week, the welcome ones first; after the last one they start again. */
const ofTheWeek = (ids: string[]) => (call: Call) => ids[weekOf(call) % ids.length] ?? '';

export const quizIdOf = ofTheWeek(quizIds);
export const gameIdOf = ofTheWeek(gameIds);
