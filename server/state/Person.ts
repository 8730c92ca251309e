import type { BookmarkItemType } from '../../contract/bookmarks';
import type { AboutYou, ProfileLocale, ProfileRecord } from '../../contract/profile';
import { SupportedLanguages } from '../../contract/profileEnums';
import type { Capabilities, DeviceInfo, MirroredSettings } from '../../contract/user';
import type { StoredPicture } from '../pictures/pictureStore';

/** The profile fields that belong to one person alone and are sent as they are stored. */
type OwnProfile = Pick<
  ProfileRecord,
  | 'userId'
  | 'name'
  | 'created'
  | 'pairingCode'
  | 'locale'
  | 'completedProfileChecklist'
  | 'topics'
  | 'situations'
  | 'attribution'
  | 'interests'
  | 'geoLocation'
  | 'firstTimeZone'
  | 'firstTimeZoneInMinutes'
>;

export interface Bookmark {
  itemId: string;
  itemType: BookmarkItemType;
  /** A removed bookmark is kept for a while, so that an undo puts it back in its place. */
  isRemoved?: boolean;
}

export interface ChallengeProgress {
  /** How many conversations were finished since joining it. */
  finished: number;
  left?: boolean;
}

export interface Person {
  profile: OwnProfile;
  aboutYou: AboutYou;
  picture?: StoredPicture;
  partnerId?: string;
  /** One id for each partner so far. */
  coupleIds: string[];
  /** The app has sent the first session; until then the sign-up counts as unfinished. */
  isInitialized: boolean;
  device?: DeviceInfo;
  /** The time zone of the app's last request, as hours west of UTC. */
  hoursWest: number;
  settings: MirroredSettings;
  capabilities?: Capabilities;
  experiments: Record<string, string>;
  marketingConsent?: boolean;
  /** The message types that the person doesn't want. */
  unsubscribed: string[];
  /** On which areas to recommend conversations; absent until chosen. */
  preferredAreas?: string[];
  /** How often the user has asked for another recommendation. */
  shuffles: number;
  bookmarks: Bookmark[];
  /** Changed by `setProgress` alone. */
  challenges: Record<string, ChallengeProgress>;
  /** By conversation: when the partner was last nudged about it. */
  nudges: Record<string, number>;
  exercises: Record<string, { seen: boolean; completed: boolean }>;
  /** By conversation, as "question:id": whether it brought the two together. */
  ratings: Record<string, boolean>;
  /** The days with a finished activity, as "yyyy-MM-dd" in the time zone where the person was. */
  activeDays: Record<string, true>;
  /** A connection meter set by the debug tools, until the next activity. */
  simulatedMeter?: number;
}

/** Newsletters and offers: the message types that people only get once they have agreed. */
export const MARKETING_TYPES: readonly string[] = ['2', '3'];

export const newPerson = (userId: string, now: number): Person => ({
  profile: {
    userId,
    created: new Date(now).toISOString(),
    pairingCode: '',
    completedProfileChecklist: [],
  },
  aboutYou: {},
  coupleIds: [],
  isInitialized: false,
  hoursWest: 0,
  settings: {},
  experiments: {},
  unsubscribed: [...MARKETING_TYPES],
  ratings: {},
  bookmarks: [],
  challenges: {},
  nudges: {},
  exercises: {},
  shuffles: 0,
  activeDays: {},
});

const HOUR = 3_600_000;

/** The calendar day where the person is, as "yyyy-MM-dd". */
export const dayOf = ({ hoursWest }: Pick<Person, 'hoursWest'>, now: number) =>
  new Date(now - hoursWest * HOUR).toISOString().slice(0, 10);

const LANGUAGES = Object.values(SupportedLanguages);

/** The language that the user has chosen, else that of the request or the device. */
export const languageOf = ({ profile, device }: Person, accepted?: string): SupportedLanguages =>
  profile.locale?.languageTag ??
  LANGUAGES.find(language => language === accepted) ??
  LANGUAGES.find(language => localeOf(language).languageISO === device?.languageCode) ??
  SupportedLanguages.English;

export const localeOf = (languageTag: SupportedLanguages): ProfileLocale => ({
  languageTag,
  languageISO: languageTag.slice(0, 2),
});
