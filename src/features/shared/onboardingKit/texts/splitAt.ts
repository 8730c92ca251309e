/** The texts around each of the parts, which stand in the sentence in this order. */
export function splitAt(sentence: string, parts: string[]): string[] {
  let rest = sentence;
  const texts = parts.map(part => {
    const position = rest.indexOf(part);
    // A part that isn't there takes nothing away from the sentence.
    if (position === -1) return '';
    const text = rest.slice(0, position);
    rest = rest.slice(position + part.length);
    return text;
  });
  return [...texts, rest];
}
