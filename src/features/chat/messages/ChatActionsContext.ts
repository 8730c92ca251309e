import { createContext, useContext } from 'react';
import type { LayoutRectangle } from 'react-native';

import type { ChatMessageRecord } from '../channels/hiddenMessages';

/** What can be done with a message in the list. All of it stays the same while the chat is open. */
export interface ChatActions {
  /** Brings up what the message offers; `place` is where its bubble stands on the screen. */
  lift: (message: ChatMessageRecord, place: LayoutRectangle) => void;
  resend: (message: ChatMessageRecord) => void;
  openPhoto: (message: ChatMessageRecord, index: number) => void;
}

const nothing = () => undefined;

export const ChatActionsContext = createContext<ChatActions>({
  lift: nothing,
  resend: nothing,
  openPhoto: nothing,
});

export const useChatActions = () => useContext(ChatActionsContext);
