export interface SharedText {
  message: string;
  title: string;
}

/** `copied` where there is no sheet and the text went to the clipboard instead. */
export type ShareOutcome = 'shown' | 'copied';

/** Other apps that take a picture directly. */
export type ShareTarget = 'instagram' | 'whatsapp';

export interface Story {
  /** A file of our own. */
  sticker?: string;
  /** The address of the picture behind the sticker. */
  background?: string;
}
