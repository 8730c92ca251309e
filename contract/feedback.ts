export interface StickerBackgroundReply {
  /** A blurred background image for share stickers. */
  backgroundUrl: string;
}

export interface CheckinRequest {
  score: number;
  text: string;
}

export interface NpsRequest {
  daysFromInstall: number;
  interval: string;
  twainedId: string;
  platform: string;
  text: string;
  /** 0 to 10. */
  rating: number;
}
