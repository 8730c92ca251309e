import { z } from 'zod';

import { ConversationType } from '../../contract/contentEnums';
import type {
  ConnectionMeterReply,
  OpenStreakReply,
  StreaksActivityReply,
  SummaryReply,
} from '../../contract/progress';
import { gameIds } from '../content/game';
import type { Call } from '../http/Call';
import { route, routeWithBody } from '../http/route';
import { dayOf, type Person } from '../state/Person';
import {
  currentStreak,
  longestStreak,
  meterScore,
  openStreak,
  streakCalendar,
} from '../state/streaks';
import { gameRecord } from './conversations/games';

const NewScore = z.object({ newScore: z.number().int().min(0).max(100) });

/** How many conversations of a kind a person has answered with the present partner. */
const countAnswers = ({ couple }: Call, { profile }: Person, type: ConversationType) =>
  Object.entries(couple.answers).filter(
    ([key, answers]) => key.startsWith(`${type}:`) && profile.userId in answers,
  ).length;

/** How many games each partner has won by guessing more. A draw counts for neither. */
function countWonGames(call: Call) {
  const leads = gameIds.flatMap(id => {
    const results = gameRecord(call, id)?.results;
    return results ? results.userScore - results.partnerScore : [];
  });
  return {
    userCoupleGamesWon: leads.filter(lead => lead > 0).length,
    partnerCoupleGamesWon: leads.filter(lead => lead < 0).length,
  };
}

function calendar(me: Person, partner: Person | undefined) {
  const mine = streakCalendar(me);
  const theirs = partner ? streakCalendar(partner) : {};
  const days = [...new Set([...Object.keys(mine), ...Object.keys(theirs)])].sort();
  return Object.fromEntries(days.map(day => [day, { user: mine[day], partner: theirs[day] }]));
}

export const progressRoutes = [
  route('GET', '/summary', (call): SummaryReply => {
    const { me, partner } = call;
    const { question, quiz, game, tip } = ConversationType;
    return {
      summary: {
        userQuestionCount: countAnswers(call, me, question),
        userQuizCount: countAnswers(call, me, quiz),
        userGameCount: countAnswers(call, me, game),
        userTipsAnsweredCount: countAnswers(call, me, tip),
        ...(partner && {
          partnerQuestionCount: countAnswers(call, partner, question),
          partnerQuizCount: countAnswers(call, partner, quiz),
          partnerGameCount: countAnswers(call, partner, game),
          partnerTipsAnsweredCount: countAnswers(call, partner, tip),
          ...countWonGames(call),
        }),
      },
    };
  }),

  route('GET', '/streaks/open', ({ me, day }): OpenStreakReply => ({
    streakResult: { success: true, streak: openStreak(me, day) },
  })),

  route('GET', '/streaks/activity', ({ me, partner, day, now }): StreaksActivityReply => ({
    streaksResult: {
      value: {
        calendar: calendar(me, partner),
        summary: {
          currentStreak: {
            user: currentStreak(me, day),
            partner: partner && currentStreak(partner, dayOf(partner, now)),
          },
          longestStreak: { user: longestStreak(me) },
        },
      },
    },
  })),

  /** The real service does this with a delay. */
  routeWithBody('POST', '/connectionMeter/simulateDecrease', NewScore, ({ me }, { newScore }) => {
    me.simulatedMeter = newScore;
  }),

  route('GET', '/connectionMeter', ({ me, partner, day, now }): ConnectionMeterReply => ({
    userConnectionMeter: { userId: me.profile.userId, score: meterScore(me, day) },
    partnerConnectionMeter: {
      userId: partner?.profile.userId ?? '',
      score: partner ? meterScore(partner, dayOf(partner, now)) : 0,
    },
  })),
];
