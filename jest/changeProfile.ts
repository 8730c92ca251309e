import { act } from '@testing-library/react-native';

import { ProfileActions, store } from '@/core/store';
import type { ProfileRecord } from '@contract/profile';

/** Changes what the app knows of its user; a field given as undefined ends absent. */
export const changeProfile = (payload: Partial<ProfileRecord>) =>
  act(() => void store.dispatch({ type: ProfileActions.UPDATE_PROFILE, payload }));
