import { createContext, useContext } from 'react';
import type { LayoutRectangle } from 'react-native';

import type { Translate } from '@/core/texts';
import type { RelatedNotification } from '@contract/chat';

import type { ChatMessageRecord } from '../channels/hiddenMessages';

/** A message whose menu is open. It is "lifted" out of the list and shown above the dimmed chat. */
export interface Lift {
  message: ChatMessageRecord;
  isMine: boolean;
  isFirst: boolean;
  /** The bubble's position in the window. */
  place: LayoutRectangle;
  /** Hides the bubble in the list, and shows it again. */
  setAway: (isAway: boolean) => void;
}

/**
 * What every message of a list needs. The value never changes while the chat is open, so
 * that the messages aren't rerendered.
 */
export interface ChatListValue {
  t: Translate;
  formatTime: (date: Date) => string;
  /** Opens the menu of a message. */
  lift?: (lift: Lift) => void;
  resend?: (message: ChatMessageRecord) => void;
  /** Opens what a notification is about. */
  openItem?: (notification: RelatedNotification) => void;
  openPhoto?: (message: ChatMessageRecord, index: number) => void;
}

export const ChatListContext = createContext<ChatListValue | undefined>(undefined);

export function useChatList(): ChatListValue {
  const value = useContext(ChatListContext);
  if (!value) throw new Error('Messages are drawn in a chat only');
  return value;
}
