import type { View } from 'react-native';

import { safari } from '@/lib/config';

import { recording } from './recording';

/** Other apps that take a picture directly. */
export type ShareTarget = 'instagram' | 'whatsapp';

export interface Story {
  /** The path of a local file. */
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
  return true;
}

/** Browsers can't share with a specific app. They only have a general share sheet, or none. */
export const { sharePicture, isAppInstalled, shareStory, shareToChat } = recording('shareSheet', {
  async sharePicture(address: string): Promise<boolean> {
    const picture = await (await fetch(address)).blob();
    const files = [new File([picture], NAME, { type: picture.type })];
    if (!navigator.canShare?.({ files })) return download(address);
    return navigator.share({ files }).then(
      () => true,
      // Browsers refuse if the press was some seconds ago, and drawing the picture may take longer.
      failure => failure.name !== 'AbortError' && download(address),
    );
  },
  isAppInstalled: async (_: ShareTarget): Promise<boolean> => false,
  shareStory: async (_: Story): Promise<boolean> => false,
  shareToChat: async (_: string): Promise<boolean> => false,
});

export const deleteOldPictures = () => undefined;

/** Sharp enough for a story with a width of 1080 pixels, since the sticker is about 360 points wide. */
const SCALE = 3;

/** Captures a view as a picture at three times its size and returns its address. */
export async function captureView(view: View): Promise<string> {
  const { toBlob } = await import('html-to-image');
  const draw = () =>
    toBlob(view as unknown as HTMLElement, {
      pixelRatio: SCALE,
      // The view's margin would move the copy out of the picture.
      style: { margin: '0' },
    });
  // Safari leaves out photos that it has yet to decode, and only decodes them while it draws.
  if (safari()) await draw();
  const picture = await draw();
  if (!picture) throw new Error('The browser could not draw the view');
  return URL.createObjectURL(picture);
}
