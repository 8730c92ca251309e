import type { NotificationView, RelatedNotification } from '@contract/chat';

/** The texts for the one who reads: who did it reads others than the partner. */
export const viewOf = (
  { title, userTitle, heading, body, user, partner }: RelatedNotification,
  isMine: boolean,
): NotificationView =>
  (isMine ? user : partner) ?? { title: isMine ? userTitle : title, heading, body };
