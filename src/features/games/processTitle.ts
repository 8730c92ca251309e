const MAX_CHIPS = 3;

/** In characters: the length from which a chip may end, and its maximum. */
const limits = { short: { least: 8, most: 16 }, long: { least: 12, most: 20 } };

/** Breaks a game's title into chips, between words only; what doesn't fit on three is left out. */
export function processTitle(title?: string, long = false): string[] {
  const text = title?.trim() ?? '';
  const { least, most } = long ? limits.long : limits.short;
  const chips: string[] = [];
  let chip = '';
  for (const character of text) {
    if (character !== ' ' || chip.length < least) {
      chip += character;
      continue;
    }
    const end = chip.length > most ? chip.lastIndexOf(' ') : -1;
    chips.push(end > 0 ? chip.slice(0, end) : chip);
    chip = end > 0 ? `${chip.slice(end + 1)} ` : '';
  }
  if (chip) chips.push(chip);
  return chips.length > MAX_CHIPS
    ? [...chips.slice(0, MAX_CHIPS - 1), `${chips[MAX_CHIPS - 1]}…`]
    : chips;
}
