import {
  getAssetInfoAsync,
  getAssetsAsync,
  MediaType,
  requestPermissionsAsync,
} from 'expo-media-library/legacy';

import type { GalleryPage, GalleryRequest } from './gallery';

/** Rejects when the user has not allowed access to the photos. */
export async function getPhotos({ after, first }: GalleryRequest): Promise<GalleryPage> {
  const { granted } = await requestPermissionsAsync(false, ['photo']);
  if (!granted) throw new Error("Couldn't get gallery permission");
  const page = await getAssetsAsync({ after, first, mediaType: MediaType.photo });
  return {
    assets: page.assets.map(({ id, uri, width, height }) => ({ id, uri, width, height })),
    endCursor: page.endCursor,
    hasNextPage: page.hasNextPage,
  };
}

/** The address of the photo's file. On iPhones it differs from that of the photo. */
export const fileOf = async ({ id, uri }: { id: string; uri: string }) =>
  (await getAssetInfoAsync(id)).localUri ?? uri;
