import { createHash } from 'node:crypto';

import type { ConversationIdentity } from '../../contract/contentConversations';
import { NotificationType } from '../../contract/contentEnums';
import type { ChatClient } from '../chatClient';
import { packIdOf } from '../content/pack';
import type { Service } from '../Service';
import { coupleIdOf } from '../state/Couple';
import type { Person } from '../state/Person';

const short = (text: string) => createHash('sha256').update(text).digest('hex').slice(0, 24);

const membersOf = ({ profile, partnerId }: Person) => [profile.userId, partnerId ?? ''];

const coupleIdFor = ({ profile, partnerId }: Person) => coupleIdOf(profile.userId, partnerId);

/** The app knows the couple's own channel by how its id begins. */
const coupleChannelId = (coupleId: string) => `twncht${short(coupleId)}`;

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
  const channelId = `conversation-${short(`${coupleId}/${type}/${id}`)}`;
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

/** Whoever separates leaves the common chat, so that neither reads on in it. */
export const closeCoupleChat = ({ chat }: Service, me: Person, partner: Person) =>
  quietly(async () => {
    const members = [me.profile.userId, partner.profile.userId];
    const coupleId = coupleIdOf(me.profile.userId, partner.profile.userId);
    await chat?.removeMembers(coupleChannelId(coupleId), members);
  });
