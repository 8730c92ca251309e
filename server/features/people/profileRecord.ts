import type { ProfileImage, ProfileRecord } from '../../../contract/profile';
import type { Call } from '../../http/Call';
import type { StoredPicture } from '../../pictures/pictureStore';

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
