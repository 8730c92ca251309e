import type { ContentImage } from './contentShared';
import type {
  AboutYou,
  AboutYourRelationship,
  ProfileImage,
  ProfileOption,
  ProfileRecord,
  UserInfo,
  SpecialDate,
} from './profile';
import type { ChildrenStatus, Gender, MarriedStatus, SupportedLanguages } from './profileEnums';

/** What a pairing code reveals of the user who owns it. */
export type ProfileOfCode = Pick<
  ProfileRecord,
  'name' | 'userImg' | 'pairingCode' | 'pairingCompleted'
>;

export interface OnboardingOption extends ProfileOption {
  /** Hexadecimal colour. */
  color: string;
  image: ContentImage;
}

export interface OnboardingData {
  needsMarketingConsent: boolean;
  attributionOptions: OnboardingOption[];
  contentTopics: OnboardingOption[];
  situationOptions: OnboardingOption[];
}

interface InterestOption {
  id: string;
  name: string;
}

export interface ProfileInterests {
  /** The interests on offer, by the title of their group. */
  options: Record<string, InterestOption[]>;
  /** The ids the user chose. */
  interests: string[];
}

export type UpdateProfileRequest = Partial<ProfileRecord>;
export interface SetTokenRequest {
  token: string;
}
export interface SetUserInfoRequest {
  userInfo: UserInfo;
}
export interface SetInterestsRequest {
  interests: string[];
}
export interface UpdateLocaleRequest {
  locale: SupportedLanguages;
}
export type UpdateAboutYouRequest = AboutYou;
export interface UpdateGenderRequest {
  gender: Gender;
}
export interface UpdateBirthDateRequest {
  birthDate: number;
}
export interface UpdateMarriedRequest {
  married: MarriedStatus;
}
export interface UpdateChildrenRequest {
  children: ChildrenStatus;
}
export interface UpdateLiveTogetherRequest {
  liveTogether: boolean;
}
export type UpdateAboutYourRelationshipRequest = AboutYourRelationship;

export type UploadPhotoReply = ProfileImage;

export type SpecialDateRequest = Pick<SpecialDate, 'title' | 'whenHappened' | 'type' | 'whose'>;

/** The id of the new date. */
export type AddSpecialDateReply = string;
