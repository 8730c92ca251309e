import { createHash } from 'node:crypto';

import { NotificationType } from '../../../contract/contentEnums';
import type { ConversationIdentity } from '../../../contract/conversations';
import { chatRequests } from '../../chatClient';
import { packIdOf } from '../../content/packs';
import type { Call, Service } from '../../http/Call';
import { conversationKey, conversationOfKey } from '../../state/answers';
import type { Couple } from '../../state/Couple';
import type { Person } from '../../state/Person';
import { queueRequest } from '../../state/requestQueue';
import { membersOf } from '../../state/ServiceState';

const short = (text: string) => createHash('sha256').update(text).digest('hex').slice(0, 24);

type Ordering = Pick<Service, 'state' | 'chat'>;

/** Creates the channel and adds both partners, unless they are in it already. */
function openChannel(
  { state }: Ordering,
  couple: Couple,
  id: string,
  data?: Record<string, unknown>,
) {
  if (!couple.channels[id])
    for (const chat of chatRequests.openChannel({ id, members: membersOf(couple), data }))
      queueRequest(state, { chat });
  couple.channels[id] = true;
  return id;
}

/** The app knows the couple's own channel by how its id begins. */
export const ensureCoupleChannel = (service: Ordering, couple: Couple): string =>
  openChannel(service, couple, `twncht${short(couple.id)}`);

const channelIdOf = (couple: Couple, { type, id }: ConversationIdentity) =>
  `conversation-${short(`${couple.id}/${conversationKey(type, id)}`)}`;

/** How many chat messages about a conversation the user hasn't read. */
export const countUnread = ({ couple, unread }: Call, conversation: ConversationIdentity) =>
  unread[channelIdOf(couple, conversation)] ?? 0;

export function ensureConversationChannel(
  service: Ordering,
  couple: Couple,
  { type, id }: ConversationIdentity,
): string {
  return openChannel(service, couple, channelIdOf(couple, { type, id }), {
    conversationId: id,
    clientConversationType: type,
    packId: packIdOf(id),
    coupleId: couple.id,
  });
}

/** Tells both apps of a change in a conversation, by a silent message in its chat. */
export function sendChangeMessage({ service, me, partner, couple }: Call, key: string) {
  if (!service.chat || !partner) return;
  const channelId = ensureConversationChannel(service, couple, conversationOfKey(key));
  const message = { silent: true, text: 'system_silent_message' };
  queueRequest(service.state, {
    chat: chatRequests.sendMessage(channelId, me.profile.userId, message),
  });
}

export function openCoupleChat(service: Service, couple: Couple, me: Person, partner: Person) {
  if (!service.chat) return;
  const channelId = ensureCoupleChannel(service, couple);
  const greeting = {
    silent: true,
    text: `${me.profile.name ?? ''} & ${partner.profile.name ?? ''}! ❤️`,
    related_notification: { type: NotificationType.Twained },
  };
  queueRequest(service.state, {
    chat: chatRequests.sendMessage(channelId, me.profile.userId, greeting),
  });
}

/** Removes both partners from all their chats, so that neither can read on. */
export function closeCoupleChat({ state, chat }: Service, couple: Couple) {
  for (const id of Object.keys(couple.channels)) {
    if (chat && couple.channels[id])
      queueRequest(state, { chat: chatRequests.removeMembers(id, membersOf(couple)) });
    couple.channels[id] = false;
  }
}
