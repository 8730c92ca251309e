import { ProfileApi } from '@/core/api';
import { logError } from '@/core/logging';
import type { ApiResult } from '@/core/requests';
import { ProfileActions, profileSlice, store } from '@/core/store';
import type {
  ChildrenStatus,
  Gender,
  MarriedStatus,
  SupportedLanguages,
  UserInfo,
} from '@contract/profile';

import { changeProfile, fetchProfile, setProfile, updateProfile } from './changeProfile';
import { CHECKLIST_ITEMS } from './profileCheckList';
import { toCoupleIdFromUserIds } from './useCurrentPairing';

async function refreshProfile() {
  const { error } = await fetchProfile();
  if (error) logError(error, 'Error refreshing profile');
}

async function updateLocale(languageTag: SupportedLanguages) {
  const { error } = await ProfileApi.updateLocale(languageTag);
  if (error) logError(error, 'Error setting userInfo.locale');
  else await updateProfile({ locale: { languageTag } });
  return !error;
}

/** Changes some of the answers about the user or the couple, and keeps the others. */
async function changeUserInfo(payload: UserInfo, send: () => Promise<ApiResult>, name?: string) {
  const [group = '', answers] = Object.entries(payload)[0] ?? [];
  const scope = name ?? ['userInfo', group, ...Object.keys(answers)].join('.');
  const { error } = await changeProfile(
    profile => profileSlice(profile, { type: ProfileActions.UPDATE_USER_INFO, payload }),
    send,
    scope,
  );
  if (error) logError(error, `Error setting ${scope}`);
  return !error;
}

async function deletePhoto(
  field: 'userImg' | 'coupleImg',
  send: typeof ProfileApi.deleteProfilePhoto,
  name: string,
) {
  const { error } = await changeProfile({ [field]: undefined }, send);
  if (error) logError(error, `Error deleting ${name} photo`);
  return !error;
}

/** These operations never throw. If one fails, it logs the error, and most resolve to false. */
export const profileOperations = {
  setProfile,
  updateProfile,
  refreshProfile,
  updateLocale,

  /** The owner of a pairing code; undefined if there is none. */
  getByPairingCode: async (code: string) => (await ProfileApi.getByPairingCode(code)).data,

  getCoupleId() {
    const { userId, partnerUserId } = store.getState().profile;
    return toCoupleIdFromUserIds(userId, partnerUserId);
  },

  setUserInfo: (userInfo: UserInfo) =>
    changeUserInfo(userInfo, () => ProfileApi.setUserInfo(userInfo), 'user info'),

  updateGender: (gender: Gender) =>
    changeUserInfo({ aboutYou: { gender } }, () => ProfileApi.updateGender(gender)),

  /** Milliseconds since the epoch. */
  updateBirthDate: (birthDate: number) =>
    changeUserInfo({ aboutYou: { birthDate } }, () => ProfileApi.updateBirthDate(birthDate)),

  updateChildren: (children: ChildrenStatus) =>
    changeUserInfo({ aboutYourRelationship: { children } }, () =>
      ProfileApi.updateChildren(children),
    ),

  updateLiveTogether: (liveTogether: boolean) =>
    changeUserInfo({ aboutYourRelationship: { liveTogether } }, () =>
      ProfileApi.updateLiveTogether(liveTogether),
    ),

  updateMarried: (married: MarriedStatus) =>
    changeUserInfo({ aboutYourRelationship: { married } }, () => ProfileApi.updateMarried(married)),

  deleteProfilePhoto: () => deletePhoto('userImg', ProfileApi.deleteProfilePhoto, 'profile'),
  deleteCouplePhoto: () => deletePhoto('coupleImg', ProfileApi.deleteCouplePhoto, 'couple'),

  confirmProfileChecklist: () =>
    updateProfile({ completedProfileChecklist: [...CHECKLIST_ITEMS] }, true),
};
