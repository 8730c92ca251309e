import { ChallengeStatus, type BadgeRecord, type ChallengeRecord } from '../../contract/challenges';
import { challengeIdOf, challengeItem, challengeTexts } from '../content/challenge';
import { library } from '../content/library';
import type { Call } from '../http/Call';
import { Refusal } from '../http/checks';
import { route } from '../http/route';
import { contentImage } from '../pictures/servePicture';
import { setProgress } from '../state/challengeProgress';

/** The start of the current month in the user's time zone, or of the month `later` months after it. */
function monthStart({ day, timeZone }: Call, later = 0): number {
  const start = Date.UTC(Number(day.slice(0, 4)), Number(day.slice(5, 7)) - 1 + later);
  const text = new Date(start).toLocaleString('en', { timeZone, timeZoneName: 'longOffset' });
  // The text ends as in "GMT+01:00", or in "GMT" alone.
  const offset = text.split('GMT')[1] || 'Z';
  return Date.parse(new Date(start).toISOString().replace('Z', offset));
}

function findChallenge({ language }: Call, challengeId: string) {
  const item = challengeItem(challengeId);
  const texts = item && challengeTexts(language, item);
  if (!texts) throw new Refusal(404, 'There is no such challenge');
  return { ...item, ...texts };
}

function statusOf({ me }: Call, id: string, target: number): ChallengeStatus {
  const mine = me.challenges[id];
  if (!mine) return ChallengeStatus.notJoined;
  if (mine.left) return ChallengeStatus.left;
  return mine.finished >= target ? ChallengeStatus.completed : ChallengeStatus.joined;
}

export function challengeRecord(call: Call): ChallengeRecord {
  const challengeId = challengeIdOf(call.day);
  const { title, teaser, description, badge, ...item } = findChallenge(call, challengeId);
  const { participants = 0, completions = 0 } = call.service.state.challenges[challengeId] ?? {};
  return {
    challengeId,
    title,
    teaser,
    description,
    status: statusOf(call, challengeId, item.target),
    startsAt: new Date(monthStart(call)).toISOString(),
    endsAt: new Date(monthStart(call, 1) - 1).toISOString(),
    numberOfParticipants: participants,
    numberOfCompletions: completions,
    targetNumberOfConversations: item.target,
    currentNumberOfConversations: call.me.challenges[challengeId]?.finished ?? 0,
    color: { hex: item.color },
    badge: { image: contentImage(call, `badges/${item.id}`), title: badge },
    relationshipAreas: [],
    conversationTypes: item.contentTypes.map(type => ({
      contentTypeName: library[call.language].contentTypes[type].title,
    })),
  };
}

export const challengeRoutes = [
  route('GET', '/challenges/current', challengeRecord),

  route('POST', '/challenges/{id}/join', ({ service, me, parameters: { id }, day }) => {
    if (id !== challengeIdOf(day)) throw new Refusal(404, 'The challenge is over');
    setProgress(service.state, me, id, { finished: me.challenges[id]?.finished ?? 0 });
  }),

  /** Leaving loses the progress made so far. */
  route('DELETE', '/challenges/{id}', call => {
    const { service, me, parameters } = call;
    if (!me.challenges[parameters.id]) throw new Refusal(409, 'The challenge was not joined');
    setProgress(service.state, me, parameters.id, { finished: 0, left: true });
  }),

  route('GET', '/badges/couple', (call): BadgeRecord[] => {
    const ids = [call.me, call.partner].flatMap(person => Object.keys(person?.challenges ?? {}));
    return [...new Set(ids)].flatMap(id => {
      const { id: name, badge, target } = findChallenge(call, id);
      const has = (finished = 0) => finished >= target;
      const userHasBadge = has(call.me.challenges[id]?.finished);
      const partnerHasBadge = has(call.partner?.challenges[id]?.finished);
      if (!userHasBadge && !partnerHasBadge) return [];
      const image = contentImage(call, `badges/${name}`);
      const record = { badgeId: { contentBadgeId: id }, image, title: badge };
      return [{ ...record, userHasBadge, partnerHasBadge }];
    });
  }),
];
