import { createHash } from 'node:crypto';

import { NotificationType } from '../../contract/contentEnums';
import type { ChatClient } from '../chatClient';
import type { Service } from '../Service';
import { coupleIdOf } from '../state/Couple';
import type { Person } from '../state/Person';

const short = (text: string) => createHash('sha256').update(text).digest('hex').slice(0, 24);

/** The app knows the couple's own channel by how its id begins. */
export const coupleChannelId = (coupleId: string) => `twncht${short(coupleId)}`;

/** A chat that can't be reached must not undo what was done; the next who asks for it tries again. */
const quietly = async (work: Promise<unknown>) => {
  await work.catch((failure: Error) => console.warn(`Chat: ${failure.message}`));
};

export async function ensureCoupleChannel(chat: ChatClient, me: Person): Promise<string> {
  const members = [me.profile.userId, me.partnerId ?? ''];
  const id = coupleChannelId(coupleIdOf(me.profile.userId, me.partnerId));
  await chat.openChannel({ id, members });
  return id;
}

export const openCoupleChat = ({ chat }: Service, me: Person, partner: Person) =>
  quietly(
    (async () => {
      if (!chat) return;
      const channelId = await ensureCoupleChannel(chat, me);
      await chat.write(channelId, me.profile.userId, {
        silent: true,
        text: `${me.profile.name ?? ''} & ${partner.profile.name ?? ''}! ❤️`,
        related_notification: { type: NotificationType.Twained },
      });
    })(),
  );

/** Whoever separates leaves the common chat, so that neither reads on in it. */
export const closeCoupleChat = ({ chat }: Service, me: Person, partner: Person) =>
  quietly(
    (async () => {
      const members = [me.profile.userId, partner.profile.userId];
      await chat?.removeMembers(
        coupleChannelId(coupleIdOf(...(members as [string, string]))),
        members,
      );
    })(),
  );
