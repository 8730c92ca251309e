/** A sentence without the link's text gets it at its end. */
export function splitAtLink(sentence: string, link: string) {
  const start = sentence.indexOf(link);
  return start < 0
    ? { before: `${sentence} `, link, after: '' }
    : { before: sentence.slice(0, start), link, after: sentence.slice(start + link.length) };
}
