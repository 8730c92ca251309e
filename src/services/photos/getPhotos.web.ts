import type { GalleryPage } from './photos';

/** A browser shows a page no photo that the user hasn't chosen. */
export const getPhotos = async (): Promise<GalleryPage> => ({
  assets: [],
  endCursor: '',
  hasNextPage: false,
});

export const fileOf = async ({ uri }: { uri: string }) => uri;
