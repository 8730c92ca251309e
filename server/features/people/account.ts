import { z } from 'zod';

import { chatRequests } from '../../chatClient';
import type { Call } from '../../http/Call';
import { EmptyAnswer, route, routeWithBody } from '../../http/route';
import { setProgress } from '../../state/challengeProgress';
import { unregisterDevice } from '../../state/devices';
import { separatePartners } from '../../state/pairing';
import { queueRequest } from '../../state/requestQueue';
import { couplesOf } from '../../state/ServiceState';
import { dropCouplePicture } from './photos';

export const accountRoutes = [
  routeWithBody(
    'POST',
    '/auth/account/logout',
    z.object({ deviceToken: z.string() }),
    ({ service, me }) => unregisterDevice(service.state, me),
  ),

  /** Accepted rather than done: the caller needn't wait until everything is removed. */
  route('DELETE', '/authV2/account', call => {
    if (call.partner) separatePartners(call.service.state, call.me, call.partner);
    removePerson(call);
    return new EmptyAnswer(202);
  }),
];

/** Removes a person with all their data, here and in the other services. */
function removePerson(call: Call) {
  const { service, me } = call;
  const { state, pictures } = service;
  const { userId, pairingCode } = me.profile;
  const couples = couplesOf(state, me);
  for (const id of Object.keys(me.challenges))
    setProgress(state, me, id, { finished: 0, left: true });
  delete state.people[userId];
  unregisterDevice(state, me);
  delete state.codes[pairingCode];
  for (const { id } of couples) delete state.couples[id];

  call.afterReply(() => pictures.remove(me.picture));
  for (const couple of couples) dropCouplePicture(call, couple);
  if (service.chat) {
    for (const channelId of couples.flatMap(({ channels }) => Object.keys(channels)))
      queueRequest(state, { chat: chatRequests.deleteChannel(channelId) });
    queueRequest(state, { chat: chatRequests.deletePerson(userId) });
  }
  queueRequest(state, { removeAccount: userId });
}
