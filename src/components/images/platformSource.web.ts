import type { RemoteImageSource } from './imageSource';

interface BundledPicture {
  uri: string;
  width: number;
}

/**
 * In a browser a picture of the app is the address of its coarsest file. Every one of them has a
 * file three times as fine beside it, which today's screens need.
 */
export function platformSource(source: RemoteImageSource | BundledPicture) {
  if ('width' in source) return { uri: source.uri.replace(/\.png$/, '@3x.png') };
  return source.uri ? { uri: source.uri } : null;
}
