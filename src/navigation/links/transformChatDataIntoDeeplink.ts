import { ConversationType } from '@contract/content';

import type { Destination, DeeplinkTarget } from './deeplinkTarget';
import { usableId } from './deeplinkTarget';

/** What a chat message or push says of the conversation that it belongs to. */
export interface ChatData {
  id?: string;
  type?: ConversationType;
  packId?: string;
  /** It belongs to no conversation but to the couple's own chat. */
  isCoupleChat: boolean;
}

const DESTINATIONS: { [type in ConversationType]?: Destination } = {
  [ConversationType.tip]: 'tip',
  [ConversationType.quiz]: 'quiz_result',
  [ConversationType.game]: 'game',
  [ConversationType.question]: 'daily_question',
};

/** Null for conversations that have no screen. */
export function transformChatDataIntoDeeplink(chat: ChatData): DeeplinkTarget | null {
  const { type, packId } = chat;
  if (chat.isCoupleChat) return { destination: 'couple_chat', id: '' };
  const id = usableId(chat.id);
  if (type === ConversationType.pack_question && packId) {
    return { destination: 'pack', id: usableId(packId), meta: { questionId: id } };
  }
  const destination = type && DESTINATIONS[type];
  return destination ? { destination, id } : null;
}
