import { useContext } from 'react';

import { SettingsContext } from '@/core/settings';

const plain = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz';
const accented = 'ÅƁÇĐÉƑĜĤÎĴĶĻṀÑÖÞǪŔŠŢÛṼŴẊÝŽåƀçđéƒĝĥîĵķļɱñöþǫŕšţûṽŵẋýž';

const lookAlike = new Map(
  Array.from(plain, (letter, index) => {
    const accentedLetter = Array.from(accented)[index] as string;
    return [
      letter,
      'aeou'.includes(letter.toLowerCase()) ? accentedLetter.repeat(3) : accentedLetter,
    ];
  }),
);

/** Longer and foreign, yet readable: shows texts that don't fit and texts that skip the tables. */
const pseudolocalise = (text: string) =>
  text.replace(/[a-z]/gi, letter => lookAlike.get(letter) ?? letter);

const asItIs = (text: string) => text;

/** What texts go through before they are shown. They show outside the settings' provider too, as after a crash. */
export const usePseudolocalisation = () =>
  useContext(SettingsContext)?.settings.pseudolocalizationEnabled ? pseudolocalise : asItIs;
