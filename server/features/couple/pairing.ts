import { z } from 'zod';

import {
  UnpairReason,
  type PairReply,
  type PairingStatus,
  type PairRequest,
} from '../../../contract/pairing';
import type { Call } from '../../http/Call';
import { oneOf, Refusal } from '../../http/checks';
import { route, routeWithBody } from '../../http/route';
import { linkPartners, separatePartners, ownerOfCode } from '../../state/pairing';
import type { Person } from '../../state/Person';
import { Name } from '../people/profile';
import { closeCoupleChat, openCoupleChat } from './coupleChat';

const PairBody: z.ZodType<PairRequest> = z.object({
  pairingCode: z.string(),
  mode: z.literal('link').optional(),
});

/** The app recognises each refusal by a part of its text. */
function findPartner(call: Call, code: string): Person {
  const { me } = call;
  const partner = ownerOfCode(call, code);
  if (!partner) throw new Refusal(404, 'Partner Profile not found');
  if (partner === me) throw new Refusal(400, "A user can't pair with himself");
  const isOurs = me.partnerId === partner.profile.userId;
  if (!isOurs && (me.partnerId ?? partner.partnerId) !== undefined)
    throw new Refusal(409, 'One of the two is already twained');
  return partner;
}

export const pairingRoutes = [
  routeWithBody('POST', '/pairing/init', z.object({ name: Name }), ({ me }, { name }) => {
    me.profile.name = name;
  }),

  route('GET', '/pairing/code', ({ me }) => ({ code: me.profile.pairingCode })),

  route('GET', '/pairing/status', ({ me, partner }): PairingStatus => ({
    pairingCompleted: partner !== undefined,
    code: me.profile.pairingCode,
  })),

  /** Both partners may do this at once, or one of them twice: the second request finds it done. */
  routeWithBody('POST', '/pairing', PairBody, (call, { pairingCode }) => {
    const partner = findPartner(call, pairingCode);
    if (call.me.partnerId === undefined) {
      const couple = linkPartners(call.service.state, call.me, partner);
      openCoupleChat(call.service, couple, call.me, partner);
    }
    return {
      partnerName: partner.profile.name ?? '',
      partnerUserId: partner.profile.userId,
      completed: true,
    } satisfies PairReply;
  }),

  routeWithBody(
    'DELETE',
    '/pairing',
    z.object({ reason: oneOf(UnpairReason) }),
    ({ service, me, partner, couple }) => {
      if (!partner) return;
      separatePartners(service.state, me, partner);
      closeCoupleChat(service, couple);
    },
  ),
];
