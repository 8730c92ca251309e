import { createContext, useContext } from 'react';
import type { LayoutRectangle } from 'react-native';

import type { Translate } from '@/core/texts';

import type { ChatMessageRecord } from '../channels/hiddenMessages';

export interface Lift {
  message: ChatMessageRecord;
  isMine: boolean;
  isFirst: boolean;
  /** Where its bubble stands in the window. */
  place: LayoutRectangle;
  /** Hides the bubble in the list, and shows it again. */
  setAway: (isAway: boolean) => void;
}

/** What every message of a list needs. It stays the same while the chat is open, so that none is drawn anew. */
export interface ChatListValue {
  t: Translate;
  formatTime: (date: Date) => string;
  /** Brings up what can be done with a message. */
  lift?: (lift: Lift) => void;
  resend?: (message: ChatMessageRecord) => void;
  openPhoto?: (message: ChatMessageRecord, index: number) => void;
}

export const ChatListContext = createContext<ChatListValue | undefined>(undefined);

export function useChatList(): ChatListValue {
  const value = useContext(ChatListContext);
  if (!value) throw new Error('Messages are drawn in a chat only');
  return value;
}
