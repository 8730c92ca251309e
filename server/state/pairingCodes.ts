import { randomInt } from 'node:crypto';

import type { Person } from './Person';
import type { ServiceState } from './ServiceState';

/** Without the letters and digits that are easily taken for one another. */
const CHARACTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';

const threeCharacters = () =>
  Array.from({ length: 3 }, () => CHARACTERS[randomInt(CHARACTERS.length)]).join('');

/** People type codes in small letters as well. */
export const ownerOfCode = ({ people }: ServiceState, code: string): Person | undefined => {
  const wanted = code.trim().toUpperCase();
  return wanted
    ? Object.values(people).find(({ profile }) => profile.pairingCode === wanted)
    : undefined;
};

export function newPairingCode(state: ServiceState): string {
  const code = `${threeCharacters()}-${threeCharacters()}`;
  return ownerOfCode(state, code) ? newPairingCode(state) : code;
}
