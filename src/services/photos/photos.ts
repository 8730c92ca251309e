export type PhotoOrigin = 'camera' | 'library';

export interface Size {
  width: number;
  height: number;
}

/** A file on this device, upright, with its size in pixels. */
export type Photo = Size & { uri: string };

/** The part of a photo that is kept, in its pixels. */
export type Region = Size & { originX: number; originY: number };

/** Ready to be uploaded. */
export interface PhotoFile {
  uri: string;
  name: string;
  type: string;
}

/** "denied" may still be asked for, "blocked" only changes in the system's settings. */
export type PhotoAccess = 'granted' | 'denied' | 'blocked';

export interface GalleryRequest {
  /** The end of the page before; none for the first. */
  after?: string;
  first: number;
}

export interface GalleryPage {
  /** The latest first. */
  assets: (Photo & { id: string })[];
  endCursor: string;
  hasNextPage: boolean;
}

export interface Photos {
  /** Nothing when the user thought better of it; rejects when the app may not, or can't read the file. */
  pick(origin: PhotoOrigin): Promise<Photo | undefined>;
  /** As many as the user likes; none when they thought better of it. */
  pickMany(origin: PhotoOrigin): Promise<Photo[]>;
  /** What lies on the device, where the system shows it to an app. */
  getPhotos(request: GalleryRequest): Promise<GalleryPage>;
  /** A photo of that list, ready to be sent. */
  take(asset: Photo & { id: string }): Promise<Photo>;
  getAccess(origin: PhotoOrigin): Promise<PhotoAccess>;
  /** Cuts the region out and scales it to the given size. */
  cut(photo: Photo, region: Region, size: Size): Promise<PhotoFile>;
}
