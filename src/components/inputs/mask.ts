interface Part {
  /** A character that the mask inserts. Without it, the user types a letter or digit here. */
  fixed?: string;
  /** Whether the character is part of the reported text. */
  reported: boolean;
}

interface MaskedText {
  shown: string;
  reported: string;
}

/** `[_]` takes a letter or digit, `{-}` shows and reports its content, and anything else is only shown. */
function toParts(mask: string): Part[] {
  const parts: Part[] = [];
  let group = '';
  for (const character of mask) {
    if ('[{'.includes(character)) group = character;
    else if (']}'.includes(character)) group = '';
    else if (group === '[') parts.push({ reported: true });
    else parts.push({ fixed: character, reported: group === '{' });
  }
  return parts;
}

/** A fixed character is inserted only when the next one is typed. Otherwise it couldn't be deleted. */
export function applyMask(mask: string, text: string): MaskedText {
  const typed = [...text];
  const result: MaskedText = { shown: '', reported: '' };
  let waiting: MaskedText = { shown: '', reported: '' };

  for (const { fixed, reported } of toParts(mask)) {
    if (fixed !== undefined) {
      if (typed[0] === fixed) typed.shift();
      waiting.shown += fixed;
      if (reported) waiting.reported += fixed;
      continue;
    }
    while (typed[0] !== undefined && !/[\p{L}\p{N}]/u.test(typed[0])) typed.shift();
    const character = typed.shift();
    if (character === undefined) break;
    result.shown += waiting.shown + character;
    result.reported += waiting.reported + character;
    waiting = { shown: '', reported: '' };
  }
  return result;
}
