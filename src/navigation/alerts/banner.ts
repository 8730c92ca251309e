import type { ReactElement } from 'react';

/** A message that comes down from the top of the screen. */
export interface Banner {
  title?: string;
  message?: string;
  icon?: ReactElement;
  /** In place of the texts. */
  content?: ReactElement;
  background: string;
  textColor: string;
  /** In milliseconds; it stays until it is closed without one. */
  duration?: number;
  /** How long it takes to come and to go. */
  motion?: number;
  onPress?: () => void;
  /** The phone tells of it, too. */
  vibrate?: () => void;
  /** Leaves the end of the header free, where pages have their link. */
  besideHeader?: boolean;
  /** The app behind it is dimmed. */
  dims?: boolean;
  onHide?: () => void;
}
