import { PixelRatio, type View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

const SCALE = 3;

const widthOf = (view: View) =>
  new Promise<number>(resolve => view.measure((_x, _y, width) => resolve(width)));

/** Draws a view as a picture, three times its size, and returns the file. */
export async function captureView(view: View): Promise<string> {
  // The library takes the size in points of this screen.
  const width = (await widthOf(view)) * (SCALE / PixelRatio.get());
  return captureRef(view, { format: 'png', result: 'tmpfile', width });
}
