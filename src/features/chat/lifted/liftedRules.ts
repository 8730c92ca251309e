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

/** What a long press offers: answers to the partner, changes of one's own words. */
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
  /** What stands above the message and below it. */
  above: number;
  below: number;
}

/** Where a lifted message comes to rest: in its place if it can, else as near as everything fits. */
export function placeLifted({ y, height }: LayoutRectangle, { top, bottom, above, below }: Room) {
  const highest = top + above;
  const lowest = bottom - below;
  const shownHeight = Math.min(height, lowest - highest);
  const rest = Math.max(highest, Math.min(y, lowest - shownHeight));
  return { top: rest, height: shownHeight };
}
