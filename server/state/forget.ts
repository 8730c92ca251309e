import { chatErrands } from '../chatClient';
import type { Call } from '../http/Call';
import { dropCouplePicture } from '../pictures/dropPicture';
import { setProgress } from './challengeProgress';
import { unregisterDevice } from './devices';
import { orderErrand } from './errands';
import { couplesOf } from './ServiceState';

/** Removes a person with all their data, here and in the other services. */
export function forget(call: Call) {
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
      orderErrand(state, { chat: chatErrands.deleteChannel(channelId) });
    orderErrand(state, { chat: chatErrands.deletePerson(userId) });
  }
  orderErrand(state, { removeAccount: userId });
}
