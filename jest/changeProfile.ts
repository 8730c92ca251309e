import { act } from '@testing-library/react-native';

import { setItem, type AppSettings } from '@/core/settings';
import { ProfileActions, store } from '@/core/store';
import type { ProfileRecord } from '@contract/profile';

/** Changes what the app knows of its user; a field given as undefined ends absent. */
export const changeProfile = (payload: Partial<ProfileRecord>) =>
  act(() => void store.dispatch({ type: ProfileActions.UPDATE_PROFILE, payload }));

/** What the device remembers when the app starts; everything else has its default. */
export const storeSettings = (settings: Partial<AppSettings>) => setItem('SETTINGS_KEY', settings);
