import type { ConversationEntry, ConversationIdentity } from '../../contract/contentConversations';
import { ConversationType } from '../../contract/contentEnums';
import type { Call } from '../http/Call';
import { questionRecord } from './questionRecord';

type RecordOf = (call: Call, id: string) => ConversationEntry['item'] | undefined;

/** The kinds of conversation that this service has items of. */
const RECORDS: Partial<Record<ConversationType, RecordOf>> = {
  [ConversationType.question]: questionRecord,
};

/** Leaves out what doesn't exist. */
export const conversationEntries = (
  call: Call,
  identities: ConversationIdentity[],
): ConversationEntry[] =>
  identities.flatMap(identity => {
    const item = RECORDS[identity.type]?.(call, identity.id);
    return item ? [{ identity, item }] : [];
  });
