import { randomInt } from 'node:crypto';

import type { Call } from '../http/Call';
import { Refusal } from '../http/checks';
import { copyAnswers } from './answers';
import type { Couple } from './Couple';
import type { Person } from './Person';
import { coupleOf, type ServiceState } from './ServiceState';

/** Copies what a user entered before pairing, where the couple doesn't have a value yet. */
function copyMissingData(couple: Couple, alone: Couple) {
  couple.picture ??= alone.picture && { ...alone.picture };
  couple.startedDating ??= alone.startedDating;
  couple.aboutYourRelationship = {
    ...alone.aboutYourRelationship,
    ...couple.aboutYourRelationship,
  };
  const known = new Set(couple.specialDates.map(({ id }) => id));
  couple.specialDates.push(...alone.specialDates.filter(({ id }) => !known.has(id)));
}

export function linkPartners(state: ServiceState, a: Person, b: Person): Couple {
  const both = [a, b].map(person => ({ person, alone: coupleOf(state, person) }));
  a.partnerId = b.profile.userId;
  b.partnerId = a.profile.userId;
  const couple = coupleOf(state, a);
  for (const { person, alone } of both) {
    person.coupleIds = [...new Set([...person.coupleIds, couple.id])];
    copyMissingData(couple, structuredClone(alone));
    copyAnswers(alone, couple, person);
  }
  return couple;
}

/**
 * Each keeps their own answers and no longer sees the other's. Both get new codes. With the old ones, either could pair
 * with the other again at any time, who wouldn't be asked.
 */
export function separatePartners(state: ServiceState, a: Person, b: Person) {
  const couple = coupleOf(state, a);
  for (const person of [a, b]) {
    delete person.partnerId;
    copyAnswers(couple, coupleOf(state, person), person);
    delete state.codes[person.profile.pairingCode];
    person.profile.pairingCode = newPairingCode(state, person);
  }
}

/** Without letters and digits that look alike. */
const CHARACTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';

const threeCharacters = () =>
  Array.from({ length: 3 }, () => CHARACTERS[randomInt(CHARACTERS.length)]).join('');

const HOUR = 3_600_000;
const MAX_WRONG_CODES = 10;

/**
 * Finds the owner of a code, in upper or lower case. Codes are short, so the number of wrong guesses is
 * limited. They are counted outside the state, where a refusal would undo the count.
 */
export function ownerOfCode(
  { service: { state, wrongCodes }, me, now }: Call,
  code: string,
): Person | undefined {
  const { userId } = me.profile;
  const tried = (wrongCodes.get(userId) ?? []).filter(({ at }) => at > now - HOUR);
  if (tried.length >= MAX_WRONG_CODES)
    throw new Refusal(429, 'Too many wrong codes. Try again in an hour.');
  const given = code.trim().toUpperCase();
  const owner = state.people[state.codes[given] ?? ''];
  if (!owner && !tried.some(one => one.code === given))
    wrongCodes.set(userId, [...tried, { code: given, at: now }]);
  return owner;
}

export function newPairingCode(state: ServiceState, owner: Person): string {
  const code = `${threeCharacters()}-${threeCharacters()}`;
  if (code in state.codes) return newPairingCode(state, owner);
  state.codes[code] = owner.profile.userId;
  return code;
}
