import { loadLateIcons } from '../lateIcons';
import { loadCurrentTexts } from '../texts';

const loadAllAssets = () => Promise.all([loadCurrentTexts(), loadLateIcons()]);

/** Code that is loaded once, at the same time as the texts and icons that it may show. */
export function lazyCode<Code>(
  load: () => Promise<Code>,
  loadAssets: () => unknown = loadAllAssets,
) {
  let code: Code | undefined;
  return {
    /** Undefined until it has loaded. */
    get: () => code,
    async load() {
      code ??= (await Promise.all([load(), loadAssets()]))[0];
    },
  };
}
