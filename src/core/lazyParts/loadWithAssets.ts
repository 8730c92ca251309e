import { loadLateIcons } from '../lateIcons';
import { loadCurrentTexts } from '../texts';

/** Loads code and the texts that it may show, at the same time. */
export async function loadWithTexts<Code>(load: () => Promise<Code>): Promise<Code> {
  const [code] = await Promise.all([load(), loadCurrentTexts()]);
  return code;
}

/** Loads code and the texts and icons that it may show, at the same time. */
export async function loadWithAssets<Code>(load: () => Promise<Code>): Promise<Code> {
  const [code] = await Promise.all([loadWithTexts(load), loadLateIcons()]);
  return code;
}
