import type { LocalMessage, MessageResponse } from 'stream-chat';

import type { RelatedNotification } from '@contract/chat';

/** What only the app's own service writes into messages. */
export interface ServiceFields {
  data?: { avoidRendering?: boolean };
  related_notification?: RelatedNotification;
}

export type ChatMessageRecord = LocalMessage & ServiceFields;
export type AnyMessage = (LocalMessage | MessageResponse) & ServiceFields;

const isTwainedSystemSilentMessage = ({ silent, text }: AnyMessage) =>
  silent === true && text === 'system_silent_message';

/** The service greets a new couple with this message. The app shows its own greeting instead. */
const isCoupleChatPairingMessage = ({ silent, text }: AnyMessage) =>
  silent === true && Boolean(text?.endsWith('! \u2764\uFE0F'));

/** Messages that are for the app, not for the people: never drawn, counted or announced. */
export const isTwainedSystemMessage = (message: AnyMessage | undefined): boolean =>
  !message ||
  isTwainedSystemSilentMessage(message) ||
  Boolean(message.data?.avoidRendering) ||
  isCoupleChatPairingMessage(message);

/** Deleted messages count, so that a chat doesn't become empty again. */
export const isCounted = (message: AnyMessage): boolean =>
  (message.type === 'regular' || message.type === 'deleted') && !isTwainedSystemMessage(message);
