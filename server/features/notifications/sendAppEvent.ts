import { chatRequests } from '../../chatClient';
import type { Call } from '../../http/Call';

/** The app ignores events that come before the reply to its request. */
const AFTER_REPLY_MS = 500;

interface Events {
  connectionMeterIncreased: { score: number };
  conversationRecommendationChanged: { state: string; conversationId: string };
}

/** Sends an event to the user's own open app, over its connection to the chat. */
export function sendAppEvent<Name extends keyof Events>(
  { service: { chat }, me, afterReply }: Call,
  name: Name,
  payload: Events[Name],
) {
  if (!chat) return;
  const event = chatRequests.sendEvent(me.profile.userId, { type: `twained_${name}`, payload });
  // A lost event is not repeated.
  const send = () => chat.send(event).catch(() => undefined);
  afterReply(() => void setTimeout(send, AFTER_REPLY_MS).unref());
}
