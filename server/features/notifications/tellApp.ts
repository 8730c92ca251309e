import { chatErrands } from '../../chatClient';
import type { Call } from '../../http/Call';

/** The app listens once it has the answer to its request, and takes what comes earlier for old. */
const AFTER_REPLY_MS = 500;

interface Events {
  connectionMeterIncreased: { score: number };
  conversationRecommendationChanged: { state: string; conversationId: string };
}

/** Tells the user's own open app something, over its connection to the chat. */
export function tellApp<Name extends keyof Events>(
  { service: { chat }, me, afterReply }: Call,
  name: Name,
  payload: Events[Name],
) {
  if (!chat) return;
  const event = chatErrands.tell(me.profile.userId, { type: `twained_${name}`, payload });
  // One that gets lost is not repeated.
  const send = () => chat.send(event).catch(() => undefined);
  afterReply(() => void setTimeout(send, AFTER_REPLY_MS).unref());
}
