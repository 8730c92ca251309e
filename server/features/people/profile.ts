import { z } from 'zod';

import {
  type ProfileImage,
  type ProfileRecord,
  ChildrenStatus,
  Gender,
  MarriedStatus,
  SupportedLanguages,
  type AboutYou,
  type AboutYourRelationship,
  type ProfileOption,
} from '../../../contract/profile';
import type { ProfileOfCode, UpdateProfileRequest } from '../../../contract/profileRequests';
import type { Call } from '../../http/Call';
import { oneOf, Refusal } from '../../http/checks';
import { route, routeWithBody } from '../../http/route';
import type { StoredPicture } from '../../pictures/pictureStore';
import { ownerOfCode } from '../../state/pairing';
import { localeOf } from '../../state/Person';

export const imageOf = (
  { origin }: Pick<Call, 'origin'>,
  picture: StoredPicture | undefined,
): ProfileImage | undefined =>
  picture && { url: `${origin}/photos/${picture.fileName}`, blurHash: picture.blurHash };

/** The user's own view of their profile: with the partner's name and picture and what the couple shares. */
export function profileRecord(call: Call): ProfileRecord {
  const { me, partner, couple } = call;
  return {
    ...me.profile,
    userImg: imageOf(call, me.picture),
    pairingCompleted: partner !== undefined,
    partnerUserId: partner?.profile.userId ?? null,
    partnerName: partner?.profile.name,
    partnerImg: imageOf(call, partner?.picture),
    coupleImg: imageOf(call, couple.picture),
    userInfo: {
      aboutYou: me.aboutYou,
      aboutYourRelationship: couple.aboutYourRelationship,
    },
    startedDatingDate: couple.startedDating?.day,
    startedDatingDateSetBy: couple.startedDating?.setBy,
    specialDates: couple.specialDates,
  };
}

export const Name = z.string().trim().min(1).max(100);

const Option: z.ZodType<ProfileOption> = z.object({
  id: z.string(),
  name: z.string(),
  trackingName: z.string(),
});

/** What people may change of their own profile; anything else that comes along is left out. */
const Changes: z.ZodType<UpdateProfileRequest> = z.object({
  name: Name.optional(),
  topics: z.array(Option).optional(),
  situations: z.array(Option).optional(),
  attribution: Option.optional(),
  completedProfileChecklist: z.array(z.string()).optional(),
});

const gender = oneOf(Gender);
const birthDate = z.number().int();
const married = oneOf(MarriedStatus);
const children = oneOf(ChildrenStatus);
const liveTogether = z.boolean();

const AboutYouAnswers: z.ZodType<AboutYou> = z.object({
  gender: gender.optional(),
  birthDate: birthDate.optional(),
});
const AboutYourRelationshipAnswers: z.ZodType<AboutYourRelationship> = z.object({
  married: married.optional(),
  children: children.optional(),
  liveTogether: liveTogether.optional(),
});

const changeAboutYou = ({ me }: Call, answers: AboutYou) => {
  Object.assign(me.aboutYou, answers);
};
const changeAboutYourRelationship = ({ couple }: Call, answers: AboutYourRelationship) => {
  Object.assign(couple.aboutYourRelationship, answers);
};

export const profileRoutes = [
  route('GET', '/profile', profileRecord),
  route('POST', '/profile', profileRecord),
  routeWithBody('POST', '/profile/pushtoken', z.object({ token: z.string() }), () => ({})),

  routeWithBody('PATCH', '/profile', Changes, ({ me }, changes) => {
    Object.assign(me.profile, changes);
  }),

  /** Shows others only what they need to recognise the user who sent them the code. */
  route('GET', '/profile/code/{code}', (call): ProfileOfCode => {
    const owner = ownerOfCode(call, call.parameters.code);
    if (!owner) throw new Refusal(404, 'No one has this code');
    return {
      name: owner.profile.name,
      userImg: imageOf(call, owner.picture),
      pairingCode: owner.profile.pairingCode,
      pairingCompleted: owner.partnerId !== undefined,
    };
  }),

  routeWithBody(
    'PUT',
    '/profile/locale',
    z.object({ locale: oneOf(SupportedLanguages) }),
    ({ me }, { locale }) => {
      me.profile.locale = localeOf(locale);
    },
  ),

  routeWithBody(
    'PUT',
    '/profile/info',
    z.object({
      userInfo: z.object({
        aboutYou: AboutYouAnswers.optional(),
        aboutYourRelationship: AboutYourRelationshipAnswers.optional(),
      }),
    }),
    (call, { userInfo }) => {
      changeAboutYou(call, userInfo.aboutYou ?? {});
      changeAboutYourRelationship(call, userInfo.aboutYourRelationship ?? {});
    },
  ),

  routeWithBody('PUT', '/profile/aboutYou', AboutYouAnswers, changeAboutYou),
  routeWithBody('PUT', '/profile/aboutYou/gender', z.object({ gender }), changeAboutYou),
  routeWithBody('PUT', '/profile/aboutYou/birthDate', z.object({ birthDate }), changeAboutYou),

  routeWithBody(
    'PUT',
    '/couples/aboutYourRelationship',
    AboutYourRelationshipAnswers,
    changeAboutYourRelationship,
  ),
  routeWithBody(
    'PUT',
    '/profile/aboutYourRelationship/married',
    z.object({ married }),
    changeAboutYourRelationship,
  ),
  routeWithBody(
    'PUT',
    '/profile/aboutYourRelationship/children',
    z.object({ children }),
    changeAboutYourRelationship,
  ),
  routeWithBody(
    'PUT',
    '/profile/aboutYourRelationship/liveTogether',
    z.object({ liveTogether }),
    changeAboutYourRelationship,
  ),
];
