export interface ContentImage {
  url: string;
  /** A smaller rendition of the same picture, for thumbnails. */
  preview?: string;
  blurHash?: string;
}

export interface ContentColor {
  hex: string;
}

/** `name` is shown; `invariantName` is the same in every language and goes to analytics. */
export interface ContentTopic {
  id?: string;
  name: string;
  invariantName: string;
}

/** The expert video that turns a question or a pack into a guided one. */
export interface Guide {
  image: ContentImage;
  videoUrl: string;
  /** The poster frame. */
  screenshotUrl: string;
  /** Seconds. */
  videoDuration: number;
  /** A guide in another language than the user's is not offered. */
  matchesRequestedLanguage: boolean;
  author: { id: string; name: string; headline: string; color: ContentColor };
}
