import { isSameDay } from 'date-fns/isSameDay';

import { NotificationType } from '@contract/content';

import { isTwainedSystemMessage } from '../channels/hiddenMessages';
import type { ChatMessageRecord } from '../channels/hiddenMessages';

export interface MessageRow {
  message: ChatMessageRecord;
  startsDay: boolean;
  /** The first and the last of several consecutive messages by the same person. */
  isFirst: boolean;
  isLast: boolean;
}

const DRAWN = ['regular', 'reply', 'deleted'];

const isDrawn = (message: ChatMessageRecord) =>
  DRAWN.includes(message.type) &&
  !isTwainedSystemMessage(message) &&
  message.related_notification?.type !== NotificationType.Twained;

/** A new photo is announced in the middle, not in a bubble. */
export const isPhotoNews = ({ related_notification }: ChatMessageRecord) =>
  related_notification?.type === NotificationType.ProfileImageUpdated ||
  related_notification?.type === NotificationType.CoupleImageUpdated;

/**
 * Takes messages with the oldest first and returns rows with the newest first, as the inverted list needs.
 */
export function toRows(all: ChatMessageRecord[]): MessageRow[] {
  const messages = all.filter(isDrawn);
  const rows: MessageRow[] = [];
  for (let index = messages.length - 1, isLast = true; index >= 0; index -= 1) {
    const message = messages[index]!;
    const above = messages[index - 1];
    const startsDay = !above || !isSameDay(above.created_at, message.created_at);
    const isFirst =
      startsDay ||
      above.user?.id !== message.user?.id ||
      isPhotoNews(above) !== isPhotoNews(message);
    rows.push({ message, startsDay, isFirst, isLast });
    isLast = isFirst;
  }
  return rows;
}

/** The id by which `aria-owns` refers to the row. */
export const rowId = (id: string) => `chat-row-${id.replace(/\s/g, '')}`;
