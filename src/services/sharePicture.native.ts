import { Directory, File, Paths } from 'expo-file-system';
import { Linking, PixelRatio, type View } from 'react-native';
import Share, { Social } from 'react-native-share';
import { captureRef } from 'react-native-view-shot';

import { android, buildSettings } from '@/lib/config';

import type { ShareTarget, Story } from './sharePicture';

const APPS: Record<ShareTarget, { androidId: string; iosSchema: string }> = {
  instagram: { androidId: 'com.instagram.android', iosSchema: 'instagram://' },
  whatsapp: { androidId: 'com.whatsapp', iosSchema: 'whatsapp://' },
};

/** On Android other apps can only read files in the cache. */
const getFolder = () => new Directory(Paths.cache, 'stories');

function createFolder() {
  const folder = getFolder();
  folder.create({ idempotent: true, intermediates: true });
  return folder;
}

const toFile = (path: string) => (path.startsWith('file://') ? path : `file://${path}`);

/**
 * Undefined if the picture can't be loaded. On iOS the sharing library would load it itself, but it blocks the
 * app meanwhile and crashes on a failure.
 */
async function downloadToFile(address: string) {
  try {
    const target = new File(createFolder(), `${Date.now()}.jpg`);
    return (await File.downloadFileAsync(address, target)).uri;
  } catch {
    return undefined;
  }
}

/** Resolves to whether the user has shared it; to dismiss the sheet is no failure. */
export const sharePicture = async (path: string): Promise<boolean> =>
  (await Share.open({ url: toFile(path), failOnCancel: false })).success;

export async function isAppInstalled(target: ShareTarget): Promise<boolean> {
  const { androidId, iosSchema } = APPS[target];
  // Instagram only accepts stories from apps that Facebook knows.
  if (target === 'instagram' && !buildSettings.FACEBOOK_APP_ID) return false;
  try {
    if (!android()) return await Linking.canOpenURL(iosSchema);
    return (await Share.isPackageInstalled(androidId)).isInstalled;
  } catch {
    return false;
  }
}

export async function shareStory({ sticker, background }: Story): Promise<boolean> {
  const { success } = await Share.shareSingle({
    social: Social.InstagramStories,
    title: '',
    backgroundImage: background && (await downloadToFile(background)),
    stickerImage: sticker,
    type: 'image/png',
    forceDialog: android(),
    appId: buildSettings.FACEBOOK_APP_ID ?? '',
  });
  return success;
}

export const shareToChat = async (path: string): Promise<boolean> =>
  (
    await Share.shareSingle({
      social: Social.Whatsapp,
      title: '',
      url: toFile(path),
      type: 'image/png',
      forceDialog: android(),
    })
  ).success;

/** The other app may read a picture long after it was shared, so it is deleted at the next start. */
export function deleteOldPictures() {
  const folder = getFolder();
  if (folder.exists) folder.delete();
}

const SCALE = 3;

const sizeOf = (view: View) =>
  new Promise<{ width: number; height: number }>(resolve =>
    view.measure((_x, _y, width, height) => resolve({ width, height })),
  );

/** Captures a view as a picture at three times its size and returns the file. */
export async function captureView(view: View): Promise<string> {
  const { width, height } = await sizeOf(view);
  // The library expects pixels on Android and points on iOS. It ignores a width without a height.
  const scale = android() ? SCALE : SCALE / PixelRatio.get();
  const size = { width: Math.round(width * scale), height: Math.round(height * scale) };
  const path = await captureRef(view, { format: 'png', result: 'tmpfile', ...size });
  if (!android()) return path;
  // The library stores the picture where there is more space, which may be outside of the cache.
  const file = new File(path);
  file.moveSync(createFolder());
  return file.uri;
}
