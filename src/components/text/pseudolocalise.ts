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
export const pseudolocalise = (text: string) =>
  text.replace(/[a-z]/gi, letter => lookAlike.get(letter) ?? letter);
