import {
  getCameraPermissionsAsync,
  getMediaLibraryPermissionsAsync,
  getPendingResultAsync,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { Platform } from 'react-native';

import { drawPhoto } from './drawPhoto';
import { type GalleryPage, type GalleryRequest, getPhotos } from './gallery';
import type { Photo, Region, Size } from './photoTypes';
import { getPlainStore } from './storage';

export type { GalleryPage } from './gallery';
export type { Photo, Region, Size } from './photoTypes';

export type PhotoOrigin = 'camera' | 'library';

/** Ready to be uploaded. */
export interface PhotoFile {
  uri: string;
  name: string;
  type: string;
}

/** After "denied" the app can ask again. "blocked" can only be changed in the system's settings. */
export type PhotoAccess = 'granted' | 'denied' | 'blocked';

/** What the user chooses a photo for. */
export type PhotoUse = 'message' | 'profile' | 'couple';

export interface Photos {
  /** Undefined when the user cancels; rejects without permission, and when the file can't be read. */
  pick(origin: PhotoOrigin, use: PhotoUse): Promise<Photo | undefined>;
  /** Any number of photos, which still have to be prepared with `take`; none when the user cancels. */
  pickMany(origin: PhotoOrigin, use: PhotoUse): Promise<Photo[]>;
  /** What the user chose for this use while Android stopped the app. It is returned once. */
  getInterrupted(use: PhotoUse): Promise<Photo[]>;
  /** The device's photos, on systems that give apps access to them. */
  getPhotos(request: GalleryRequest): Promise<GalleryPage>;
  /** Prepares a photo from `getPhotos` or `pickMany` for sending. */
  take(asset: Photo): Promise<Photo>;
  getAccess(origin: PhotoOrigin): Promise<PhotoAccess>;
  /** Cuts the region out and scales it to the given size. */
  cut(photo: Photo, region: Region, size: Size): Promise<PhotoFile>;
}

/** More pixels than any screen shows would only cost memory. */
const MAX_PIXELS = 2000;

const limited = (width: number) => (width > MAX_PIXELS ? { width: MAX_PIXELS } : undefined);

/** Prepares a photo for sending, possibly after a restart. */
const drawToSend = ({ uri, width }: { uri: string; width: number }) =>
  drawPhoto(uri, { size: limited(width), quality: 0.8, isKept: true });

let lastDrawn: Promise<unknown> = Promise.resolve();

/** Prepares one photo after the other, since a decoded photo takes much memory. */
function drawInTurn(photo: { uri: string; width: number }) {
  const drawn = lastDrawn.then(() => drawToSend(photo));
  lastDrawn = drawn.catch(() => undefined);
  return drawn;
}

const CHOOSING = 'photos.choosing';

/** Android may stop the app behind the camera or the picker. The next start then knows what the result is for. */
function setChoosing(use?: PhotoUse) {
  if (Platform.OS !== 'android') return;
  if (use) getPlainStore().set(CHOOSING, use);
  else getPlainStore().remove(CHOOSING);
}

/** How many photos the user can choose at once. */
const MAX_CHOSEN = 10;

async function choose(origin: PhotoOrigin, use: PhotoUse, allowsMultipleSelection: boolean) {
  const isCamera = origin === 'camera';
  if (isCamera && !(await requestCameraPermissionsAsync()).granted)
    throw new Error('The camera may not be used');
  const launch = isCamera ? launchCameraAsync : launchImageLibraryAsync;
  setChoosing(use);
  try {
    const { assets } = await launch({
      mediaTypes: ['images'],
      quality: 1,
      allowsMultipleSelection,
      selectionLimit: MAX_CHOSEN,
    });
    return assets ?? [];
  } finally {
    setChoosing();
  }
}

export const photos: Photos = {
  async pick(origin, use) {
    const [asset] = await choose(origin, use, false);
    return asset && drawPhoto(asset.uri, { size: limited(asset.width) });
  },

  async pickMany(origin, use) {
    const assets = await choose(origin, use, true);
    return assets.map(({ uri, width, height }) => ({ uri, width, height }));
  },
  async getInterrupted(use) {
    if (getPlainStore().getString(CHOOSING) !== use) return [];
    setChoosing();
    const result = await getPendingResultAsync();
    return result && 'assets' in result ? Promise.all((result.assets ?? []).map(drawInTurn)) : [];
  },
  getPhotos,
  take: drawInTurn,

  async getAccess(origin) {
    const getPermissions =
      origin === 'camera' ? getCameraPermissionsAsync : getMediaLibraryPermissionsAsync;
    const { granted, canAskAgain } = await getPermissions();
    if (granted) return 'granted';
    return canAskAgain ? 'denied' : 'blocked';
  },

  async cut({ uri }, region, size) {
    const drawn = await drawPhoto(uri, { region, size });
    return { uri: drawn.uri, name: 'photo.jpg', type: 'image/jpeg' };
  },
};
