import { capitalise } from '@/lib/utils';

interface Segment {
  text: string;
  highlighted: boolean;
}

/** Splits a prompt at its braces, which stand around what is set off. */
export function parsePrompt(prompt: string): Segment[] {
  const segments: Segment[] = [];
  let text = '';
  const end = (highlighted: boolean) => {
    if (text || highlighted) segments.push({ text, highlighted });
    text = '';
  };
  for (const character of prompt) {
    if (character === '{') end(false);
    else if (character === '}') {
      // A name's stand-in, such as "your partner", may begin the sentence.
      if (!segments.length) text = capitalise(text);
      end(true);
    } else text += character;
  }
  end(false);
  return segments;
}
