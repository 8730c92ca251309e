import type { Translate } from '@/core/texts';
import type { NotificationView, RelatedNotification } from '@contract/chat';

import type { ChatMessageRecord } from '../channels/hiddenMessages';
import { isPhoto } from './images';

type Quoted = Pick<ChatMessageRecord, 'type' | 'text'>;

/** The text of a message that is being replied to. */
export const quotedText = ({ type, text = '' }: Quoted, t: Translate) =>
  type === 'deleted' ? t('stream.message_deleted') : text;

interface Spoken {
  message: ChatMessageRecord;
  isMine: boolean;
  time: string;
  t: Translate;
}

function contentOf({ message, isMine, t }: Spoken): (string | undefined)[] {
  const { type, text, attachments = [], quoted_message: quoted, related_notification } = message;
  if (type === 'deleted') return [t(isMine ? 'chat.message_deleted' : 'stream.message_deleted')];
  if (related_notification) {
    const { title, heading, body } = viewOf(related_notification, isMine);
    return [title, heading, body];
  }
  const photos = attachments.filter(isPhoto).length;
  const repliedTo = quoted ? quotedText(quoted, t) : undefined;
  return [
    photos > 0 ? t(photos === 1 ? 'stream.photo' : 'stream.photos') : undefined,
    text,
    repliedTo && `${t('stream.reply_to_message')}: ${repliedTo}`,
  ];
}

/** A message as screen readers say it: who wrote what, and when. */
export const toSpokenText = (spoken: Spoken): string => {
  const { message, isMine, time, t } = spoken;
  const author = isMine ? t('stream.you') : message.user?.name;
  return [author, ...contentOf(spoken), time].filter(Boolean).join(', ');
};

/** The texts for the reader. The user who acted sees other texts than the partner. */
export const viewOf = (
  { title, userTitle, heading, body, user, partner }: RelatedNotification,
  isMine: boolean,
): NotificationView =>
  (isMine ? user : partner) ?? { title: isMine ? userTitle : title, heading, body };
