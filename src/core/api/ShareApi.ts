import { get, path } from '@/core/requests';
import type { StickerBackgroundAnswer } from '@contract/feedback';

const decoded = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

export const ShareApi = {
  /** Takes the image's address percent-encoded. */
  backgroundImage: (imageUrl: string, imageSource = 'cms') =>
    get<StickerBackgroundAnswer>(
      path('/share/sticker-background/{imageUrl}', { imageUrl: decoded(imageUrl) }),
      { imageSource },
    ),
};
