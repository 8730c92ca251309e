import { randomInt } from 'node:crypto';

import type { Person } from './Person';
import type { ServiceState } from './ServiceState';

/** Without letters and digits that look alike. */
const CHARACTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';

const threeCharacters = () =>
  Array.from({ length: 3 }, () => CHARACTERS[randomInt(CHARACTERS.length)]).join('');

/** People type codes in small letters as well. */
export const ownerOfCode = ({ people, codes }: ServiceState, code: string): Person | undefined =>
  people[codes[code.trim().toUpperCase()] ?? ''];

export function newPairingCode(state: ServiceState, owner: Person): string {
  const code = `${threeCharacters()}-${threeCharacters()}`;
  if (code in state.codes) return newPairingCode(state, owner);
  state.codes[code] = owner.profile.userId;
  return code;
}
