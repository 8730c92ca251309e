import { createContext, useMemo, useState, type ReactNode } from 'react';

import type { AppSettings } from './appSettings';
import { loadSettings } from './loadSettings';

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
  const state = useMemo(() => ({ settings, setSettings }), [settings]);
  return <SettingsContext.Provider value={state}>{children}</SettingsContext.Provider>;
}
