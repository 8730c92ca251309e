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

/**
 * Makes texts longer and foreign-looking but readable, to reveal texts that don't fit or aren't translated.
 */
const pseudolocalise = (text: string) =>
  text.replace(/[a-z]/gi, letter => lookAlike.get(letter) ?? letter);

const asItIs = (text: string) => text;

/**
 * Changes texts before they are shown. It must also work outside the settings' provider, as after a crash.
 */
export const usePseudolocalisation = () =>
  useContext(SettingsContext)?.settings.pseudolocalizationEnabled ? pseudolocalise : asItIs;
