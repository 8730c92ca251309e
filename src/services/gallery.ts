export interface GalleryRequest {
  /** The `endCursor` of the last page; undefined for the first one. */
  after?: string;
  first: number;
}

export interface GalleryPage {
  /** The latest first. */
  assets: { id: string; uri: string; width: number; height: number }[];
  endCursor: string;
  hasNextPage: boolean;
}

/** Browsers only give access to photos that the user has chosen. */
export const getPhotos = async (): Promise<GalleryPage> => ({
  assets: [],
  endCursor: '',
  hasNextPage: false,
});
