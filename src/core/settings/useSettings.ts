import { useCallback, useContext } from 'react';

import type { AppSettings } from './appSettings';
import { setItem } from './items';
import { loadSettings, SETTINGS_KEY } from './loadSettings';
import { mirrorSettings } from './mirrorSettings';
import { SettingsContext } from './SettingsProvider';

export function useSettings() {
  const state = useContext(SettingsContext);
  if (!state) throw new Error('useSettings can only be used inside SettingsProvider');
  const { settings, setSettings } = state;

  const saveSettings = useCallback(
    async (changes: Partial<AppSettings>) => {
      if (Object.keys(changes).length === 0) return;
      // Read afresh, so that two saves in a row both count.
      const changed = { ...loadSettings(), ...changes };
      setItem(SETTINGS_KEY, changed);
      setSettings(changed);
      mirrorSettings(changes);
    },
    [setSettings],
  );

  return { settings, saveSettings };
}

/** For fresh values inside callbacks. */
export const useGetSettings = () => loadSettings;
