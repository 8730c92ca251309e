import type { View } from 'react-native';

import { recording } from './recording';

/** Other apps that take a picture directly. */
export type ShareTarget = 'instagram' | 'whatsapp';

export interface Story {
  /** A file of our own. */
  sticker?: string;
  /** The address of the picture behind the sticker. */
  background?: string;
}

const NAME = 'twained.png';

function download(address: string) {
  const link = document.createElement('a');
  link.href = address;
  link.download = NAME;
  link.click();
}

/** Browsers can't hand anything to one app: they have a sheet for all, or nothing. */
export const { sharePicture, isAppInstalled, shareStory, shareToChat } = recording('shareSheet', {
  async sharePicture(address: string): Promise<boolean> {
    const picture = await (await fetch(address)).blob();
    const files = [new File([picture], NAME, { type: picture.type })];
    if (!navigator.canShare?.({ files })) {
      download(address);
      return true;
    }
    return navigator.share({ files }).then(
      () => true,
      () => false,
    );
  },
  isAppInstalled: async (_: ShareTarget): Promise<boolean> => false,
  shareStory: async (_: Story): Promise<boolean> => false,
  shareToChat: async (_: string): Promise<boolean> => false,
});

export const deleteOldBackgrounds = () => undefined;

/** Sharp on a story of 1080 points' width, where the app's columns are about 360 wide. */
const SCALE = 3;

/** Draws a view as a picture, three times its size, and returns its address. */
export async function captureView(view: View): Promise<string> {
  const { toBlob } = await import('html-to-image');
  const picture = await toBlob(view as unknown as HTMLElement, {
    pixelRatio: SCALE,
    // Its place on the screen would push the copy out of the picture.
    style: { margin: '0' },
  });
  if (!picture) throw new Error('The browser could not draw the view');
  return URL.createObjectURL(picture);
}
