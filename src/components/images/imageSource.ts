import type { ImageProps } from 'expo-image';

/** A picture of the content system, as its records carry it. */
export interface ContentImage {
  url: string;
  /** A smaller rendition. */
  preview?: string | null;
}

export interface RemoteImageSource {
  uri?: string;
  blurHash?: string;
  priority?: ImageProps['priority'];
}

export function imageToSource(
  image: ContentImage | null | undefined,
  preview = false,
): RemoteImageSource {
  if (!image) return {};
  return { uri: (preview && image.preview) || image.url };
}

export const imageToUri = (image: ContentImage | null | undefined) => imageToSource(image).uri;
