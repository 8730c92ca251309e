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

const backgrounds = () => new Directory(Paths.document, 'stories');

const toFile = (path: string) => (path.startsWith('file://') ? path : `file://${path}`);

/** On Android the other app can only read a file. */
async function downloadToFile(address: string) {
  const folder = backgrounds();
  folder.create({ idempotent: true, intermediates: true });
  const file = await File.downloadFileAsync(address, new File(folder, `${Date.now()}.jpg`));
  return file.uri;
}

/** Resolves to whether the user has shared it; to dismiss the sheet is no failure. */
export const sharePicture = async (path: string): Promise<boolean> =>
  (await Share.open({ url: toFile(path), title: '', message: '', failOnCancel: false })).success;

export async function isAppInstalled(target: ShareTarget): Promise<boolean> {
  const { androidId, iosSchema } = APPS[target];
  try {
    if (!android()) return await Linking.canOpenURL(iosSchema);
    return (await Share.isPackageInstalled(androidId)).isInstalled;
  } catch {
    return false;
  }
}

export async function shareStory({ sticker, background }: Story): Promise<boolean> {
  const backgroundImage =
    background && android() ? await downloadToFile(background).catch(() => '') : background;
  const { success } = await Share.shareSingle({
    social: Social.InstagramStories,
    title: '',
    backgroundImage,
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

/** The other app may read a background long after it was shared, so it is deleted at the next start. */
export function deleteOldBackgrounds() {
  const folder = backgrounds();
  if (folder.exists) folder.delete();
}

const SCALE = 3;

const widthOf = (view: View) =>
  new Promise<number>(resolve => view.measure((_x, _y, width) => resolve(width)));

/** Captures a view as a picture at three times its size and returns the file. */
export async function captureView(view: View): Promise<string> {
  // The library expects the size in points.
  const width = (await widthOf(view)) * (SCALE / PixelRatio.get());
  return captureRef(view, { format: 'png', result: 'tmpfile', width });
}
