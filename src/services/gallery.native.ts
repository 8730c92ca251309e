import {
  getAssetsAsync,
  MediaType,
  requestPermissionsAsync,
  SortBy,
} from 'expo-media-library/legacy';

import type { GalleryPage, GalleryRequest } from './gallery';

/** Rejects when the user has not allowed access to the photos. */
export async function getPhotos({ after, first }: GalleryRequest): Promise<GalleryPage> {
  const { granted } = await requestPermissionsAsync(false, ['photo']);
  if (!granted) throw new Error("Couldn't get gallery permission");
  const page = await getAssetsAsync({
    after,
    first,
    mediaType: MediaType.photo,
    sortBy: SortBy.creationTime,
  });
  return {
    assets: page.assets.map(({ id, uri, width, height }) => ({ id, uri, width, height })),
    endCursor: page.endCursor,
    hasNextPage: page.hasNextPage,
  };
}
