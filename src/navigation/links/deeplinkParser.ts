import { extractPairingCode } from '@/core/invitation';
import { ATTRIBUTION_LINK_BASE } from '@/lib/config';
import { ConversationType } from '@contract/content';

/** Ids become part of a request's path, where "." and ".." would lead to a different address. */
export const usableId = (id: string | undefined) => (id === '.' || id === '..' ? undefined : id);

/** The destinations that a link can have. */
export type Destination =
  | 'external'
  | 'daily_question'
  | 'quiz'
  | 'quiz_result'
  | 'tip'
  | 'pack'
  | 'game'
  | 'challenge'
  | 'us'
  | 'anniversary'
  | 'about_you'
  | 'about_your_relationship'
  | 'switch_language'
  | 'discuss'
  | 'conversation_preferences'
  | 'couple_chat'
  | 'today'
  | 'pairing';

export interface DeeplinkTarget {
  destination: Destination;
  /** Empty if the destination needs no id, undefined if it is missing in the link. */
  id?: string;
  meta?: { questionId?: string; modal?: string; pairingCode?: string };
}

const EXTERNAL = /^(https?:\/\/)?www/;

const prefixes = ['twained://', ATTRIBUTION_LINK_BASE].filter(prefix => prefix !== undefined);

/** A text that begins like this is a link even without a prefix. */
const KNOWN =
  /^\/?(today|us|daily_question|quiz|tip|pack|challenge|game|about_you|about_your_relationship|switch_language)/;

const WITH_ID = new Set(['daily_question', 'quiz', 'tip', 'game', 'challenge']);

const WITHOUT_ID = new Set([
  'us',
  'anniversary',
  'about_you',
  'about_your_relationship',
  'switch_language',
  'discuss',
  'conversation_preferences',
]);

export const isQueryString = (segment: string) => /^[?&]/.test(segment);

/** The segments of the path. The attribution service adds an "a" at the beginning. */
export function parseSegments(link: string): string[] {
  const prefix = prefixes.find(known => link.includes(known));
  const path = prefix ? link.slice(link.indexOf(prefix) + prefix.length) : link;
  return path
    .split('/')
    .filter(piece => piece && piece !== 'a')
    .map(piece => (piece.startsWith('?') ? piece : piece.replace(/\?.*$/s, '')));
}

const isSupported = (link: string) =>
  KNOWN.test(link) || prefixes.some(prefix => link.includes(prefix));

const TODAY: DeeplinkTarget = { destination: 'today', id: '' };

/** Never fails: any link that isn't understood opens the Today tab. */
export function deeplinkParser(link: string): DeeplinkTarget {
  if (EXTERNAL.test(link)) return { destination: 'external', id: '' };
  if (!isSupported(link)) return TODAY;

  const [first = '', second, third] = parseSegments(link);
  const id = usableId(second);
  const destination = first as Destination;
  if (WITH_ID.has(first)) return { destination, id };
  if (WITHOUT_ID.has(first)) return { destination, id: '' };
  if (first === 'pack') {
    const questionId = third && isQueryString(third) ? undefined : usableId(third);
    return { destination, id, meta: { questionId } };
  }
  if (first === 'pairing') {
    return { destination, id: '', meta: { pairingCode: extractPairingCode(link) } };
  }
  if (first === 'home' && second === 'modal') return { ...TODAY, meta: { modal: third } };
  return TODAY;
}

/** The conversation that a chat message or push belongs to. */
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
