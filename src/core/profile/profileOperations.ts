import { ProfileApi } from '@/core/api';
import { logError } from '@/core/logging';
import { store } from '@/core/store';
import type {
  ChildrenStatus,
  Gender,
  MarriedStatus,
  SupportedLanguages,
  UserInfo,
} from '@contract/profile';

import {
  changeUnlessRefused,
  changeUserInfo,
  fetchProfile,
  setProfile,
  updateProfile,
} from './changeProfile';
import { CHECKLIST_ITEMS } from './profileCheckList';
import { toCoupleIdFromUserIds } from './useCurrentPairing';

async function refreshProfile() {
  const { data, error } = await fetchProfile();
  if (data) setProfile(data);
  if (error) logError(error, 'Error refreshing profile');
}

async function updateLocale(languageTag: SupportedLanguages) {
  const { error } = await ProfileApi.updateLocale(languageTag);
  if (error) logError(error, 'Error setting userInfo.locale');
  else await updateProfile({ locale: { languageTag } });
  return !error;
}

async function deletePhoto(
  field: 'userImg' | 'coupleImg',
  send: typeof ProfileApi.deleteProfilePhoto,
  name: string,
) {
  const error = await changeUnlessRefused(field, undefined, send);
  if (error) logError(error, `Error deleting ${name} photo`);
  return !error;
}

/** The operations never throw: a failure is logged, answered as false or put right. */
export const profileOperations = {
  setProfile,
  updateProfile,
  refreshProfile,
  updateLocale,

  /** Whose code it is, or nothing. */
  getByPairingCode: async (code: string) => (await ProfileApi.getByPairingCode(code)).data,

  getCoupleId() {
    const { userId, partnerUserId } = store.getState().profile;
    return toCoupleIdFromUserIds(userId, partnerUserId);
  },

  setUserInfo: (userInfo: UserInfo) =>
    changeUserInfo(userInfo, () => ProfileApi.setUserInfo(userInfo)),

  updateGender: (gender: Gender) =>
    changeUserInfo(
      { aboutYou: { gender } },
      () => ProfileApi.updateGender(gender),
      'userInfo.aboutYou.gender',
    ),

  /** Milliseconds since the epoch. */
  updateBirthDate: (birthDate: number) =>
    changeUserInfo(
      { aboutYou: { birthDate } },
      () => ProfileApi.updateBirthDate(birthDate),
      'userInfo.aboutYou.birthDate',
    ),

  updateChildren: (children: ChildrenStatus) =>
    changeUserInfo(
      { aboutYourRelationship: { children } },
      () => ProfileApi.updateChildren(children),
      'userInfo.aboutYourRelationship.children',
    ),

  updateLiveTogether: (liveTogether: boolean) =>
    changeUserInfo(
      { aboutYourRelationship: { liveTogether } },
      () => ProfileApi.updateLiveTogether(liveTogether),
      'userInfo.aboutYourRelationship.liveTogether',
    ),

  updateMarried: (married: MarriedStatus) =>
    changeUserInfo(
      { aboutYourRelationship: { married } },
      () => ProfileApi.updateMarried(married),
      'userInfo.aboutYourRelationship.married',
    ),

  deleteProfilePhoto: () => deletePhoto('userImg', ProfileApi.deleteProfilePhoto, 'profile'),
  deleteCouplePhoto: () => deletePhoto('coupleImg', ProfileApi.deleteCouplePhoto, 'couple'),

  async confirmProfileChecklist() {
    const completedProfileChecklist = [...CHECKLIST_ITEMS];
    await changeUnlessRefused('completedProfileChecklist', completedProfileChecklist, () =>
      ProfileApi.update({ completedProfileChecklist }),
    );
  },
};
