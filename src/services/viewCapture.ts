import type { View } from 'react-native';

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
