import type { ProfileRecord } from './profile';
import type { SupportedLanguages } from './profileEnums';

export interface DeviceInfo {
  uniqueId: string;
  deviceId: string;
  appVersion: string;
  osVersion: string;
  /** "none" when the messaging service gave no token in time. */
  pushToken: string;
  platform: string;
  countryCode: string;
  languageCode: string;
}

export interface ClientUserInfo {
  userId: string;
  email?: string | null;
  /** IANA name. */
  timezone: string;
  /** Minutes, positive west of UTC. */
  timezoneOffset: number;
  adid?: string;
  attribution?: object | null;
  oneSignalId?: string;
  idfa?: string;
  androidId?: string;
  facebookId?: string | null;
  firebaseAppInstanceId?: string | null;
}

/** Features that this version of the app supports. */
export interface Capabilities {
  hasCoupleGames: boolean;
  hasChat: boolean;
  hasNudges: boolean;
  hasServerStreaks: boolean;
  hasIterableSupport: boolean;
  hasProfileUserInformationV2: boolean;
  hasAmplitudeConversationAnsweredBackend: boolean;
  hasChatWithinConversation: boolean;
  hasConnectionMeter: boolean;
  hasChallenges: boolean;
  hasBrazeSdk: boolean;
  hasBrazePushNotifications: boolean;
  hasWelcomeBundle: boolean;
  hasRecommendedForYou: boolean;
  hasCoupleChatOnDiscuss: boolean;
  hasGuidedConversations: boolean;
  hasGuidedPacks: boolean;
}

/** The settings that the service keeps a copy of. */
export interface MirroredSettings {
  onboardingFinished?: boolean;
  applicationRatingSubmitted?: boolean;
  /** Milliseconds since the epoch. */
  lastRatingShown?: number;
}

export interface RegisterRequest {
  email?: string | null;
  locale: SupportedLanguages;
  /** The user's variant by experiment flag; "" if the user has none. */
  experiments: Record<string, string>;
}
export interface RegisterReply {
  success: boolean;
}

/** From now on the device gets no more pushes for this user, also none from the chat. */
export interface LogoutRequest {
  deviceToken: string;
}

export interface RefreshSessionRequest {
  device: DeviceInfo;
  user: ClientUserInfo;
}
export interface InitUserRequest extends RefreshSessionRequest {
  /** The app's whole settings record. */
  settings: object;
  capabilities: Capabilities;
}
export interface SessionReply {
  profile: ProfileRecord;
}

export interface UserStatusReply {
  /** The set-up of a new user is unfinished. */
  initializationIsPending: boolean;
}

export interface UpdateSettingsRequest {
  settings: MirroredSettings;
}
export interface ConsentRequest {
  consent: boolean;
}
export interface UpdateCapabilitiesRequest {
  capabilities: Capabilities;
}
export interface GeoLocalizationReply {
  geoIp: { country: string; region: string };
}

/** The ids of the message types that the user is subscribed to. */
export type UserSubscriptionsReply = string[];

/** One pair of id and name for each message type. */
export type MarketingChannelsReply = [id: string, name: string][];

export interface UpdateExperimentsRequest {
  /** The variant by experiment flag, for experiments whose feature is on. */
  experiments: Record<string, string>;
}
