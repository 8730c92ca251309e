/** Ids become part of an address, where these two would lead to another one. */
export const usableId = (id: string | undefined) => (id === '.' || id === '..' ? undefined : id);

/** Where a link leads. */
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
  /** Empty where the destination needs none, absent where the link lacks it. */
  id?: string;
  meta?: { questionId?: string; modal?: string; pairingCode?: string };
}
