import type { Participation } from './challengeProgress';
import { coupleIdOf, newCouple, type Couple } from './Couple';
import type { Device } from './devices';
import { newPerson, type Person } from './Person';
import type { QueuedRequest } from './requestQueue';

/** All that the service remembers; plain data, so that a test can read and replace it whole. */
export interface ServiceState {
  people: Record<string, Person>;
  couples: Record<string, Couple>;
  /** The owner of each pairing code. */
  codes: Record<string, string>;
  challenges: Record<string, Participation>;
  /** By push token. */
  devices: Record<string, Device>;
  /** Queued requests to other services, by a number that gives their order. */
  queuedRequests: Record<string, QueuedRequest>;
}

export const emptyState = (): ServiceState => ({
  people: {},
  couples: {},
  codes: {},
  challenges: {},
  devices: {},
  queuedRequests: {},
});

/** Gives records from an earlier version, or from a test, the fields that they lack. */
export function completeRecords({ people, couples, codes }: ServiceState) {
  for (const [id, person] of Object.entries(people)) {
    people[id] = { ...newPerson(id, Date.now()), ...person };
    if (person.profile.pairingCode) codes[person.profile.pairingCode] = id;
  }
  for (const [id, couple] of Object.entries(couples)) couples[id] = { ...newCouple(id), ...couple };
}

/** Creates the record of a new user: a valid identity token is enough. */
export const personOf = (state: ServiceState, userId: string, now: number): Person =>
  (state.people[userId] ??= newPerson(userId, now));

export const partnerOf = (state: ServiceState, { partnerId }: Person): Person | undefined =>
  partnerId === undefined ? undefined : state.people[partnerId];

export function coupleOf(state: ServiceState, { profile, partnerId }: Person): Couple {
  const id = coupleIdOf(profile.userId, partnerId);
  return (state.couples[id] ??= newCouple(id));
}

/** All couple records of a person: their own, and one for each partner so far. */
export const couplesOf = ({ couples }: ServiceState, { profile, coupleIds }: Person): Couple[] =>
  [profile.userId, ...coupleIds].flatMap(id => couples[id] ?? []);

export const membersOf = ({ id }: Couple): string[] => id.split(':');
