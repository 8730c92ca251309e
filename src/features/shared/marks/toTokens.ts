import { logNonFatal } from '@/core/logging';

/** Cuts a text at every occurrence of the separator. What cannot be cut is reported and stays whole. */
export function toTokens(text: string, separator: string): string[] {
  if (!separator) return [text];
  try {
    return text.split(separator);
  } catch (error) {
    logNonFatal(`Could not tokenise ${text} / ${separator} / ${(error as Error).message}`);
    return [text];
  }
}
