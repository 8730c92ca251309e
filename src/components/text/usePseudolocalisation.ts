import { useContext } from 'react';

import { SettingsContext } from '@/core/settings';

/** Texts show outside the settings' provider too, as on the screen after a crash. */
export const usePseudolocalisation = () =>
  Boolean(useContext(SettingsContext)?.settings.pseudolocalizationEnabled);
