import { z } from 'zod';

import { SupportedLanguages } from '../../../contract/profileEnums';
import type {
  Capabilities,
  ClientUserInfo,
  ConsentRequest,
  DeviceInfo,
  GeoLocalizationReply,
  InitUserRequest,
  MirroredSettings,
  RefreshSessionRequest,
  RegisterReply,
  RegisterRequest,
  SessionReply,
  UpdateCapabilitiesRequest,
  UpdateSettingsRequest,
  UserStatusReply,
} from '../../../contract/user';
import { oneOf, recordOf } from '../../http/checks';
import { route, routeWithBody } from '../../http/route';
import { registerDevice } from '../../state/devices';
import { newPairingCode } from '../../state/pairing';
import { localeOf, MARKETING_TYPES } from '../../state/Person';
import { profileRecord } from './profile';

/** The location that the service reports for this machine. */
const LOCATION = { country: 'DE', region: 'BE' };

const Device = z.object({
  uniqueId: z.string(),
  deviceId: z.string(),
  appVersion: z.string(),
  osVersion: z.string(),
  pushToken: z.string(),
  platform: z.string(),
  countryCode: z.string(),
  languageCode: z.string(),
}) satisfies z.ZodType<DeviceInfo>;

const User = z.object({
  userId: z.string(),
  timezone: z.string(),
  timezoneOffset: z.number(),
}) satisfies z.ZodType<ClientUserInfo>;

const Settings = z.object({
  onboardingFinished: z.boolean().optional(),
  applicationRatingSubmitted: z.boolean().optional(),
  lastRatingShown: z.number().optional(),
}) satisfies z.ZodType<MirroredSettings>;

const Session: z.ZodType<RefreshSessionRequest> = z.object({ device: Device, user: User });

const NewUser: z.ZodType<InitUserRequest & { settings: MirroredSettings }> = z.object({
  device: Device,
  user: User,
  settings: Settings,
  capabilities: recordOf<Capabilities>(),
});

const Registration: z.ZodType<RegisterRequest> = z.object({
  email: z.string().nullish(),
  locale: oneOf(SupportedLanguages),
  experiments: z.record(z.string(), z.string()),
});

export const userRoutes = [
  routeWithBody('POST', '/auth/register', Registration, ({ me }, body): RegisterReply => {
    me.profile.locale ??= localeOf(body.locale);
    me.experiments = body.experiments;
    return { success: true };
  }),

  routeWithBody('POST', '/user/init', NewUser, (call, body): SessionReply => {
    const { me, service } = call;
    me.device = body.device;
    registerDevice(service.state, me, body.device.pushToken);
    me.settings = { ...body.settings, ...me.settings };
    me.capabilities = body.capabilities;
    me.profile.pairingCode ||= newPairingCode(service.state, me);
    me.profile.firstTimeZone ??= body.user.timezone;
    me.profile.firstTimeZoneInMinutes ??= body.user.timezoneOffset;
    me.profile.geoLocation ??= { firstCountry: LOCATION.country, firstRegion: LOCATION.region };
    me.isInitialized = true;
    return { profile: profileRecord(call) };
  }),

  routeWithBody('POST', '/user/refreshSession', Session, (call, { device }): SessionReply => {
    call.me.device = device;
    registerDevice(call.service.state, call.me, device.pushToken);
    return { profile: profileRecord(call) };
  }),

  route('GET', '/user/status', ({ me }): UserStatusReply => ({
    initializationIsPending: !me.isInitialized,
  })),

  route('GET', '/user/geoLocalization', (): GeoLocalizationReply => ({ geoIp: LOCATION })),

  routeWithBody(
    'PATCH',
    '/user/settings',
    z.object({ settings: Settings }) satisfies z.ZodType<UpdateSettingsRequest>,
    ({ me }, { settings }) => {
      Object.assign(me.settings, settings);
    },
  ),

  routeWithBody(
    'PATCH',
    '/user/consent',
    z.object({ consent: z.boolean() }) satisfies z.ZodType<ConsentRequest>,
    ({ me }, { consent }) => {
      me.marketingConsent = consent;
      me.unsubscribed = me.unsubscribed.filter(id => !MARKETING_TYPES.includes(id));
      if (!consent) me.unsubscribed.push(...MARKETING_TYPES);
    },
  ),

  routeWithBody(
    'PUT',
    '/user/capabilities',
    z.object({
      capabilities: recordOf<Capabilities>(),
    }) satisfies z.ZodType<UpdateCapabilitiesRequest>,
    ({ me }, { capabilities }) => {
      me.capabilities = capabilities;
    },
  ),
];
