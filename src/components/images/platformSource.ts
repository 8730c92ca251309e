import type { RemoteImageSource } from './imageSource';

/** What the platform's image takes; pictures of the app are numbers to it. */
export function platformSource(source: RemoteImageSource | number) {
  if (typeof source === 'number') return source;
  return source.uri ? { uri: source.uri } : null;
}
