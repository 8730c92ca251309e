import { ChallengeStatus, type BadgeRecord, type ChallengeRecord } from '../../contract/challenges';
import { library } from '../content/library';
import type { Call } from '../http/Call';
import { Refusal } from '../http/Refusal';
import { route } from '../http/route';
import { contentImage } from '../pictures/contentImage';

const TARGET = 5;

/** One challenge a month, known by the month. */
const currentId = (day: string) => `challenge-${day.slice(0, 7)}`;

const monthOf = (day: string, later = 0) =>
  new Date(Date.UTC(Number(day.slice(0, 4)), Number(day.slice(5, 7)) - 1 + later)).toISOString();

function statusOf({ me }: Call, id: string): ChallengeStatus {
  const mine = me.challenges[id];
  if (!mine) return ChallengeStatus.notJoined;
  if (mine.finished >= TARGET) return ChallengeStatus.completed;
  return mine.left ? ChallengeStatus.left : ChallengeStatus.joined;
}

const badgeOf = (call: Call) => ({
  image: contentImage(call, 'areas/fun-and-excitement'),
  title: library[call.language].challenge.badge,
});

export function challengeRecord(call: Call): ChallengeRecord {
  const { people } = call.service.state;
  const challengeId = currentId(call.day);
  const { title, teaser, description } = library[call.language].challenge;
  const taking = Object.values(people)
    .map(({ challenges }) => challenges[challengeId])
    .filter(one => one && !one.left);
  return {
    challengeId,
    title,
    teaser,
    description,
    status: statusOf(call, challengeId),
    startsAt: monthOf(call.day),
    endsAt: monthOf(call.day, 1),
    numberOfParticipants: taking.length,
    numberOfCompletions: taking.filter(one => (one?.finished ?? 0) >= TARGET).length,
    targetNumberOfConversations: TARGET,
    currentNumberOfConversations: call.me.challenges[challengeId]?.finished ?? 0,
    color: { hex: '#857FF0' },
    badge: badgeOf(call),
    relationshipAreas: [],
    conversationTypes: [],
  };
}

const has = (finished = 0) => finished >= TARGET;

export const challengeRoutes = [
  route('GET', '/challenges/current', challengeRecord),

  route('POST', '/challenges/{id}/join', ({ me, parameters: { id }, day }) => {
    if (id !== currentId(day)) throw new Refusal(404, 'The challenge is over');
    me.challenges[id] = { finished: me.challenges[id]?.finished ?? 0 };
  }),

  route('DELETE', '/challenges/{id}', ({ me, parameters: { id } }) => {
    const mine = me.challenges[id];
    if (mine) mine.left = true;
  }),

  route('GET', '/badges/couple', (call): BadgeRecord[] => {
    const ids = new Set(
      [call.me, call.partner].flatMap(person => Object.keys(person?.challenges ?? {})),
    );
    return [...ids]
      .map(id => ({
        badgeId: { contentBadgeId: id },
        ...badgeOf(call),
        userHasBadge: has(call.me.challenges[id]?.finished),
        partnerHasBadge: has(call.partner?.challenges[id]?.finished),
      }))
      .filter(({ userHasBadge, partnerHasBadge }) => userHasBadge || partnerHasBadge);
  }),
];
