import { loadCurrentTexts } from '../texts';

/** Loads code and the texts that it may show, at the same time. */
export async function loadWithTexts<Code>(load: () => Promise<Code>): Promise<Code> {
  const texts = loadCurrentTexts();
  const code = await load();
  await texts;
  return code;
}
