import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  getCameraPermissionsAsync,
  getMediaLibraryPermissionsAsync,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';

import type { Photos } from './photos';

/** More pixels than any screen shows would only cost memory. */
const MOST_PIXELS = 2000;

/** Drawn anew, a photo stands upright and its size is true, whatever the camera noted beside it. */
async function draw(uri: string, width: number) {
  const image = ImageManipulator.manipulate(uri);
  if (width > MOST_PIXELS) image.resize({ width: MOST_PIXELS });
  const drawn = await image.renderAsync();
  const file = await drawn.saveAsync({ format: SaveFormat.JPEG, compress: 1 });
  return { uri: file.uri, width: file.width, height: file.height };
}

export const devicePhotos: Photos = {
  async pick(origin) {
    const isCamera = origin === 'camera';
    if (isCamera && !(await requestCameraPermissionsAsync()).granted)
      throw new Error('The camera may not be used');
    const launch = isCamera ? launchCameraAsync : launchImageLibraryAsync;
    const { assets } = await launch({ mediaTypes: ['images'], quality: 1 });
    const [asset] = assets ?? [];
    return asset && draw(asset.uri, asset.width);
  },

  async getAccess(origin) {
    const getPermissions =
      origin === 'camera' ? getCameraPermissionsAsync : getMediaLibraryPermissionsAsync;
    const { granted, canAskAgain } = await getPermissions();
    if (granted) return 'granted';
    return canAskAgain ? 'denied' : 'blocked';
  },

  async cut({ uri }, region, size) {
    const image = await ImageManipulator.manipulate(uri).crop(region).resize(size).renderAsync();
    const file = await image.saveAsync({ format: SaveFormat.JPEG, compress: 1 });
    return { uri: file.uri, name: 'photo.jpg', type: 'image/jpeg' };
  },
};
