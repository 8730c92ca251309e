import type { ChildrenStatus, Gender, MarriedStatus, SupportedLanguages } from './profileEnums';

export * from './profileEnums';

export interface ProfileImage {
  url: string;
  /** Shown while the picture loads; empty for a photo that is still uploading. */
  blurHash: string;
}

export interface AboutYou {
  gender?: Gender;
  /** Milliseconds since the epoch, at UTC midnight. */
  birthDate?: number;
}

export interface AboutYourRelationship {
  married?: MarriedStatus;
  liveTogether?: boolean;
  children?: ChildrenStatus;
}

export interface UserInfo {
  aboutYou?: AboutYou;
  aboutYourRelationship?: AboutYourRelationship;
}

export type SpecialDateType = 'birthday' | 'otherSpecialDate';

export interface SpecialDate {
  id: string;
  type: SpecialDateType;
  title: string;
  /** ISO 8601, a day at UTC midnight. */
  whenHappened: string;
  /** Birthdays only. */
  whose?: 'partner' | 'child' | 'other';
  /** User id. */
  setBy: string;
}

/** The part of an onboarding option that the profile keeps. */
export interface ProfileOption {
  id: string;
  name: string;
  trackingName: string;
}

export interface ProfileLocale {
  languageTag?: SupportedLanguages;
  languageISO?: string;
}

export interface ProfileRecord {
  /** The id at the authentication service; empty until known. */
  userId: string;
  name?: string;
  /** ISO 8601, UTC; empty until known. */
  created: string;
  /** Set by the app itself whenever it stores a profile. */
  hasAccount?: boolean;
  /** Set by the app itself whenever it stores a profile. */
  isSsoUser?: boolean;
  pairingCode: string;
  pairingCompleted: boolean;
  partnerUserId?: string | null;
  partnerName?: string;
  userImg?: ProfileImage;
  partnerImg?: ProfileImage;
  coupleImg?: ProfileImage;
  locale?: ProfileLocale;
  userInfo?: UserInfo;
  /** The couple's anniversary: ISO 8601, a day at UTC midnight. */
  startedDatingDate?: string;
  startedDatingDateSetBy?: string;
  specialDates?: SpecialDate[];
  completedProfileChecklist?: string[];
  topics?: ProfileOption[];
  situations?: ProfileOption[];
  attribution?: ProfileOption;
  interests?: string[];
  geoLocation?: { firstCountry: string; firstRegion: string };
  firstTimeZone?: string;
  firstTimeZoneInMinutes?: number;
  staff?: boolean;
}
