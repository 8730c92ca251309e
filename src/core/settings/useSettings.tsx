import {
  createContext,
  useCallback,
  useContext,
  useEffect,
  useMemo,
  useState,
  type ReactNode,
} from 'react';

import { UserApi } from '@/core/api';
import type { MirroredSettings } from '@contract/user';

import type { AppSettings } from './appSettings';
import { onItemUpdate, setItem, loadSettings, SETTINGS_KEY } from './items';

interface SettingsState {
  settings: AppSettings;
  setSettings: (settings: AppSettings) => void;
}

export const SettingsContext = createContext<SettingsState | undefined>(undefined);

interface SettingsProviderProps {
  children: ReactNode;
  initialState?: AppSettings;
}

export function SettingsProvider({ children, initialState }: SettingsProviderProps) {
  const [settings, setSettings] = useState(() => initialState ?? loadSettings());
  // Another tab may change the settings, for example when it finishes the onboarding. When it signs out, this tab
  // restarts, and keeps the old settings until then: the welcome page must not open over the former user's data.
  useEffect(
    () =>
      onItemUpdate<AppSettings>(SETTINGS_KEY, stored => {
        if (stored?.onboardingFinished) setSettings(loadSettings());
      }),
    [],
  );
  const state = useMemo(() => ({ settings, setSettings }), [settings]);
  return <SettingsContext.Provider value={state}>{children}</SettingsContext.Provider>;
}

const MIRRORED = ['onboardingFinished', 'applicationRatingSubmitted', 'lastRatingShown'] as const;

/** Sends the service those of the changed settings that it keeps a copy of, in the background. */
function mirrorSettings(changes: MirroredSettings) {
  const mirrored = MIRRORED.filter(key => key in changes).map(key => [key, changes[key]]);
  if (mirrored.length > 0) void UserApi.updateSettings(Object.fromEntries(mirrored));
}

export function useSettings() {
  const state = useContext(SettingsContext);
  if (!state) throw new Error('useSettings can only be used inside SettingsProvider');
  const { settings, setSettings } = state;

  const saveSettings = useCallback(
    async (changes: Partial<AppSettings>) => {
      if (Object.keys(changes).length === 0) return;
      // Read from the store, so that two saves in a row don't overwrite each other.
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
