import { find } from 'linkifyjs';

interface TextPart {
  text: string;
  /** Only set if the part is a link. */
  address?: string;
}

/** Splits a text into its web addresses, written with or without https, and what is between them. */
export function toTextParts(text: string): TextPart[] {
  const parts: TextPart[] = [];
  let end = 0;
  for (const link of find(text, 'url', { defaultProtocol: 'https' })) {
    if (!/^https?:/i.test(link.href)) continue;
    if (link.start > end) parts.push({ text: text.slice(end, link.start) });
    parts.push({ text: link.value, address: link.href });
    end = link.end;
  }
  if (end < text.length) parts.push({ text: text.slice(end) });
  return parts;
}

export const addressesIn = (text = '') => toTextParts(text).flatMap(({ address }) => address ?? []);
