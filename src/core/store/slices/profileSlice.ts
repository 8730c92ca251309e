import { withChanged } from '@/lib/utils';
import type { ProfileRecord, UserInfo } from '@contract/profile';

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Merges the changes into a copy of the record, recursively. */
function mergeDeep<T extends object>(record: T, changes: Partial<T>): T {
  const merged = { ...record };
  for (const key of Object.keys(changes) as (keyof T)[]) {
    const [old, changed] = [record[key], changes[key]];
    if (changed === undefined) continue;
    merged[key] =
      isRecord(old) && isRecord(changed) ? mergeDeep(old, changed as typeof old) : changed;
  }
  return merged;
}

export const ProfileActions = {
  UPDATE_PROFILE: 'PROFILE.UPDATE_PROFILE',
  REPLACE_PROFILE: 'PROFILE.REPLACE_PROFILE',
  PAIRING_COMPLETED: 'PROFILE.PAIRING_COMPLETED',
  REMOVE_PAIRING: 'PROFILE.REMOVE_PAIRING',
  UPDATE_USER_INFO: 'PROFILE.UPDATE_USER_INFO',
} as const;

type ProfileAction =
  /** A field set to undefined is removed. */
  | { type: typeof ProfileActions.UPDATE_PROFILE; payload: Partial<ProfileRecord> }
  | { type: typeof ProfileActions.REPLACE_PROFILE; payload: ProfileRecord }
  | { type: typeof ProfileActions.PAIRING_COMPLETED; payload: { partnerUserId: string } }
  | { type: typeof ProfileActions.REMOVE_PAIRING }
  /** Updates the given answers and keeps the others. */
  | { type: typeof ProfileActions.UPDATE_USER_INFO; payload: UserInfo };

const initialState: ProfileRecord = {
  pairingCompleted: false,
  pairingCode: '',
  userId: '',
  created: '',
  completedProfileChecklist: [],
  specialDates: [],
  locale: {},
};

export function profileSlice(state = initialState, action: ProfileAction): ProfileRecord {
  switch (action.type) {
    case ProfileActions.UPDATE_PROFILE:
      return withChanged(state, action.payload);
    case ProfileActions.REPLACE_PROFILE:
      return action.payload;
    case ProfileActions.PAIRING_COMPLETED:
      return { ...state, pairingCompleted: true, partnerUserId: action.payload.partnerUserId };
    case ProfileActions.REMOVE_PAIRING:
      return { ...state, pairingCompleted: false, partnerUserId: null };
    case ProfileActions.UPDATE_USER_INFO:
      return { ...state, userInfo: mergeDeep(state.userInfo ?? {}, action.payload) };
    default:
      return state;
  }
}
