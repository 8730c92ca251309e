import type { Call } from '../http/Call';
import type { Couple } from '../state/Couple';
import { couplesOf, membersOf } from '../state/ServiceState';
import type { StoredPicture } from './pictureStore';

/**
 * Deletes what was the couple's photo, unless it is also the photo of one partner from before they were
 * linked.
 */
export function dropCouplePicture(
  { service, afterReply }: Call,
  couple: Couple,
  picture: StoredPicture | undefined = couple.picture,
) {
  const { state, pictures } = service;
  const isKept = membersOf(couple)
    .flatMap(id => state.people[id] ?? [])
    .flatMap(person => couplesOf(state, person))
    .some(one => one.picture?.fileName === picture?.fileName);
  if (!isKept) afterReply(() => pictures.remove(picture));
}
