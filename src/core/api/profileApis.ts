import { apiDelete, get, patch, path, post, put, postPhoto } from '@/core/requests';
import type {
  ChildrenStatus,
  Gender,
  MarriedStatus,
  ProfileRecord,
  SupportedLanguages,
  UserInfo,
} from '@contract/profile';
import type {
  OnboardingData,
  ProfileInterests,
  ProfileOfCode,
  SetInterestsRequest,
  SetTokenRequest,
  SetUserInfoRequest,
  UpdateAboutYouRequest,
  UpdateBirthDateRequest,
  UpdateChildrenRequest,
  UpdateGenderRequest,
  UpdateLiveTogetherRequest,
  UpdateLocaleRequest,
  UpdateMarriedRequest,
  UpdateProfileRequest,
  UploadPhotoReply,
} from '@contract/profileRequests';

export const ProfileApi = {
  get: () => get<ProfileRecord>('/profile'),

  getByPairingCode: (code: string) => get<ProfileOfCode>(path('/profile/code/{code}', { code })),

  create: () => post('/profile'),

  update: (changes: UpdateProfileRequest) => patch('/profile', changes),

  setToken: (token: string) => post('/profile/pushtoken', { token } satisfies SetTokenRequest),

  setUserInfo: (userInfo: UserInfo) =>
    put('/profile/info', { userInfo } satisfies SetUserInfoRequest),

  onboarding: () => get<OnboardingData>('/profile/onboarding'),

  getInterests: () => get<ProfileInterests>('/profile/interests'),

  setInterests: (interests: string[]) =>
    put('/profile/interests', { interests } satisfies SetInterestsRequest),

  deleteProfilePhoto: () => apiDelete('/profile/image'),

  deleteCouplePhoto: () => apiDelete('/profile/couple-image'),

  updateGender: (gender: Gender) =>
    put('/profile/aboutYou/gender', { gender } satisfies UpdateGenderRequest),

  /** Milliseconds since the epoch. */
  updateBirthDate: (birthDate: number) =>
    put('/profile/aboutYou/birthDate', { birthDate } satisfies UpdateBirthDateRequest),

  updateChildren: (children: ChildrenStatus) =>
    put('/profile/aboutYourRelationship/children', { children } satisfies UpdateChildrenRequest),

  updateLiveTogether: (liveTogether: boolean) =>
    put('/profile/aboutYourRelationship/liveTogether', {
      liveTogether,
    } satisfies UpdateLiveTogetherRequest),

  updateLocale: (locale: SupportedLanguages) =>
    put('/profile/locale', { locale } satisfies UpdateLocaleRequest),

  updateMarried: (married: MarriedStatus) =>
    put('/profile/aboutYourRelationship/married', { married } satisfies UpdateMarriedRequest),

  updateAboutYou: (aboutYou: UpdateAboutYouRequest) => put('/profile/aboutYou', aboutYou),
};

export const UserImagesApi = {
  uploadProfilePhoto: (uri: string, name: string, type: string) =>
    postPhoto<UploadPhotoReply>('/userImages/profile', 'profileImage', uri, name, type),

  uploadCouplePhoto: (uri: string, name: string, type: string) =>
    postPhoto<UploadPhotoReply>('/userImages/couple', 'coupleImage', uri, name, type),
};
