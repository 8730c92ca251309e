/** The texts around the parts, which must be in the order of the sentence. */
export function splitAt(sentence: string, parts: string[]): string[] {
  let rest = sentence;
  const texts = parts.map(part => {
    const position = rest.indexOf(part);
    // A missing part leaves the sentence whole.
    if (position === -1) return '';
    const text = rest.slice(0, position);
    rest = rest.slice(position + part.length);
    return text;
  });
  return [...texts, rest];
}
