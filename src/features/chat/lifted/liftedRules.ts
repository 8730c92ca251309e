import type { LayoutRectangle } from 'react-native';

import type { IconName } from '@/components';
import type { TextKey } from '@/core/texts';

import type { ChatMessageRecord } from '../channels/hiddenMessages';

export type MessageAction = 'reply' | 'delete' | 'edit';

export const ACTIONS: Record<MessageAction, { tr: TextKey; icon: IconName }> = {
  reply: { tr: 'stream.reply', icon: 'replyIcon' },
  delete: { tr: 'stream.delete_message', icon: 'deleteIcon' },
  edit: { tr: 'stream.edit_message', icon: 'editIcon' },
};

/** The actions in a message's menu: reply to the partner's, edit or delete one's own. */
export function actionsOf(message: ChatMessageRecord, isMine: boolean): MessageAction[] {
  if (!isMine) return ['reply'];
  const isOwnText = message.type === 'regular' || message.type === 'reply';
  return isOwnText && !message.related_notification ? ['delete', 'edit'] : [];
}

export const canReactTo = (message: ChatMessageRecord, isMine: boolean) =>
  !isMine && message.type !== 'deleted' && message.status === 'received';

interface Room {
  top: number;
  bottom: number;
  /** The heights of what is shown above and below the message. */
  above: number;
  below: number;
}

/** The position of the raised message: its own place if everything fits there, or else the nearest one. */
export function placeLifted({ y, height }: LayoutRectangle, { top, bottom, above, below }: Room) {
  const highest = top + above;
  const lowest = bottom - below;
  const shownHeight = Math.min(height, lowest - highest);
  const rest = Math.max(highest, Math.min(y, lowest - shownHeight));
  return { top: rest, height: shownHeight };
}
