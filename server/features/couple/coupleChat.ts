import { createHash } from 'node:crypto';

import type { ConversationIdentity } from '../../../contract/contentConversations';
import { NotificationType } from '../../../contract/contentEnums';
import type { ChatClient } from '../../chatClient';
import { packIdOf } from '../../content/packs';
import type { Service } from '../../Service';
import { conversationKey, hasBothAnswers } from '../../state/answers';
import { coupleIdOf, type Couple } from '../../state/Couple';
import type { Person } from '../../state/Person';

const short = (text: string) => createHash('sha256').update(text).digest('hex').slice(0, 24);

const membersOf = ({ profile, partnerId }: Person) => [profile.userId, partnerId ?? ''];

const coupleIdFor = ({ profile, partnerId }: Person) => coupleIdOf(profile.userId, partnerId);

/** The app knows the couple's own channel by how its id begins. */
const coupleChannelId = (coupleId: string) => `twncht${short(coupleId)}`;

const conversationChannelId = (coupleId: string, key: string) =>
  `conversation-${short(`${coupleId}/${key}`)}`;

export async function ensureCoupleChannel(chat: ChatClient, me: Person): Promise<string> {
  const id = coupleChannelId(coupleIdFor(me));
  await chat.openChannel({ id, members: membersOf(me) });
  return id;
}

export async function ensureConversationChannel(
  chat: ChatClient,
  me: Person,
  { type, id }: ConversationIdentity,
): Promise<string> {
  const coupleId = coupleIdFor(me);
  const channelId = conversationChannelId(coupleId, conversationKey(type, id));
  const data = {
    conversationId: id,
    clientConversationType: type,
    packId: packIdOf(id),
    coupleId,
  };
  await chat.openChannel({ id: channelId, members: membersOf(me), data });
  return channelId;
}

/** A chat that can't be reached must not undo what was done; the next who asks for it tries again. */
const quietly = async (work: () => Promise<unknown>) => {
  await work().catch((failure: Error) => console.warn(`Chat: ${failure.message}`));
};

export const openCoupleChat = ({ chat }: Service, me: Person, partner: Person) =>
  quietly(async () => {
    if (!chat) return;
    const channelId = await ensureCoupleChannel(chat, me);
    await chat.write(channelId, me.profile.userId, {
      silent: true,
      text: `${me.profile.name ?? ''} & ${partner.profile.name ?? ''}! ❤️`,
      related_notification: { type: NotificationType.Twained },
    });
  });

/** Whoever separates leaves the common chats, so that neither reads on in them. */
export async function closeCoupleChat({ chat }: Service, { id, answers }: Couple) {
  const channelIds = [
    coupleChannelId(id),
    ...Object.entries(answers)
      .filter(hasBothAnswers)
      .map(([key]) => conversationChannelId(id, key)),
  ];
  for (const channelId of channelIds)
    await quietly(async () => chat?.removeMembers(channelId, id.split(':')));
}
