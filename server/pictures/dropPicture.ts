import type { Service } from '../Service';
import type { StoredPicture } from './StoredPicture';

/** Deletes a photo unless somebody still has it: a couple's may be what one of them brought along. */
export function dropPicture({ state, pictures }: Service, picture: StoredPicture | undefined) {
  const owners = [...Object.values(state.people), ...Object.values(state.couples)];
  if (!owners.some(owner => owner.picture?.fileName === picture?.fileName))
    pictures.remove(picture);
}
