/** Other apps that take a picture directly. */
export type ShareTarget = 'instagram' | 'whatsapp';

export interface Story {
  /** A file of our own. */
  sticker?: string;
  /** The address of the picture behind the sticker. */
  background?: string;
}
