import type { StoredPicture } from '../pictures/StoredPicture';
import { coupleIdOf, newCouple, type Couple } from './Couple';
import { newPerson, type Person } from './Person';

/** All that the service remembers; plain data, so that a test can read and replace it whole. */
export interface ServiceState {
  people: Record<string, Person>;
  couples: Record<string, Couple>;
}

export const emptyState = (): ServiceState => ({ people: {}, couples: {} });

/** Gives records from an earlier version, or from a test, the fields that they lack. */
export function completeRecords({ people, couples }: ServiceState) {
  for (const [id, person] of Object.entries(people))
    people[id] = { ...newPerson(id, Date.now()), ...person };
  for (const [id, couple] of Object.entries(couples)) couples[id] = { ...newCouple(id), ...couple };
}

/** A valid identity token is all that it takes to be known here. */
export const personOf = (state: ServiceState, userId: string, now: number): Person =>
  (state.people[userId] ??= newPerson(userId, now));

export const partnerOf = (state: ServiceState, { partnerId }: Person): Person | undefined =>
  partnerId === undefined ? undefined : state.people[partnerId];

export function coupleOf(state: ServiceState, { profile, partnerId }: Person): Couple {
  const id = coupleIdOf(profile.userId, partnerId);
  return (state.couples[id] ??= newCouple(id));
}

/** Removes a person with all that was ever shared; answers whose pictures are left over. */
export function forget({ people, couples }: ServiceState, userId: string) {
  const leaving: { picture?: StoredPicture }[] = [];
  const person = people[userId];
  if (person) leaving.push(person);
  delete people[userId];
  for (const couple of Object.values(couples)) {
    if (!couple.id.split(':').includes(userId)) continue;
    leaving.push(couple);
    delete couples[couple.id];
  }
  return leaving.map(({ picture }) => picture);
}
