import type { InlineStyle } from '@/core/theme';

/** What somebody has done about the item that the avatar stands beside. */
export interface AvatarStatus {
  completed?: boolean;
  started?: boolean;
  /** The answer stays hidden until the user answers too. */
  locked?: boolean;
  suggested?: boolean;
}

export interface UserBubbleProps extends AvatarStatus {
  /** The user, else the partner. */
  isUser?: boolean;
  name?: string;
  size?: number;
  /** Of the disc, not of the letter. */
  opacity?: number;
  /** With one, a ring runs round the disc. */
  borderColor?: string;
  inline?: InlineStyle;
}
