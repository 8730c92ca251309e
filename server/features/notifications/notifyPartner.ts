import { ConversationType, NotificationType } from '../../../contract/contentEnums';
import type { ConversationIdentity } from '../../../contract/conversations';
import { chatRequests } from '../../chatClient';
import type { ByLanguage } from '../../content/library';
import type { Call } from '../../http/Call';
import { contentImage } from '../../pictures/servePicture';
import { answersOf, conversationKey } from '../../state/answers';
import { pushTo } from '../../state/devices';
import { languageOf, type Person } from '../../state/Person';
import { queueRequest } from '../../state/requestQueue';
import { meterScore } from '../../state/streaks';
import { ensureCoupleChannel } from '../couple/coupleChat';
import { itemCard } from './itemCard';
import { sendAppEvent } from './sendAppEvent';
import de from './texts/de-DE.json';
import en from './texts/en-US.json';
import fr from './texts/fr-FR.json';

type NoticeType = Exclude<NotificationType, 'twained'>;

interface Titles {
  /** Shown in the chat, under the author's name. */
  chat: string;
  /** Shown to the author instead, where their text differs. */
  own?: string;
  push: string;
}

interface Texts {
  kinds: Record<ConversationType, string>;
  titles: Record<NoticeType | 'nudge', Titles>;
}

const TEXTS: ByLanguage<Texts> = { 'en-US': en, 'de-DE': de, 'fr-FR': fr };

interface Notice {
  type: NoticeType;
  about?: ConversationIdentity;
  source?: 'nudge';
  /** A changed photo. */
  image?: { url: string; blurHash: string };
}

/** The notification's texts for one of the two partners, in their language. */
function textsFor(reader: Person, other: Person, { type, about, source }: Notice) {
  const language = languageOf(reader);
  const { kinds, titles } = TEXTS[language];
  const { chat, own = chat, push } = titles[source ?? type];
  const withName = (text: string) => text.replace('{name}', () => other.profile.name ?? '');
  const item = {
    heading: about && kinds[about.type],
    body: about && itemCard(language, about)?.title,
  };
  return {
    chat: { title: withName(chat), ...item },
    own: { title: withName(own), ...item },
    push: { title: withName(push), body: item.body ?? '' },
  };
}

/** Tells the partner what the user did: by a card in the couple's chat, and by a push. */
export function notifyPartner(call: Call, notice: Notice) {
  const { service, me, partner, couple } = call;
  if (!partner) return;
  const { type, about, source, image } = notice;
  const card = about && itemCard(call.language, about);
  const partners = textsFor(partner, me, notice);

  if (service.chat) {
    const notification = {
      type,
      source,
      image: image?.url ?? (card && contentImage(call, card.picture).url),
      actionId: card?.actionId,
      extras: { ...card?.extras, blurHash: image?.blurHash },
      user: textsFor(me, partner, notice).own,
      partner: partners.chat,
    };
    const channelId = ensureCoupleChannel(service, couple);
    const message = { text: '', related_notification: notification };
    const chat = chatRequests.sendMessage(channelId, me.profile.userId, message);
    queueRequest(service.state, { chat });
  }

  pushTo(service.state, partner, {
    ...partners.push,
    // A push about no item makes the app fetch the profile again.
    additionalData: { ...(card?.push ?? { deeplink: 'twained://us' }), tracking: source ?? type },
  });
}

export const ANSWERED = {
  [ConversationType.question]: NotificationType.QuestionAnswered,
  [ConversationType.pack_question]: NotificationType.PackQuestionAnswered,
  [ConversationType.quiz]: NotificationType.QuizAnswered,
  [ConversationType.game]: NotificationType.CoupleGameAnswered,
  [ConversationType.tip]: NotificationType.TipAnswered,
};

/** Tells the partner of the user's first answer to a conversation. Call it after storing the answer. */
export function notifyOfAnswer(call: Call, about: ConversationIdentity) {
  const { mine, theirs } = answersOf(call, conversationKey(about.type, about.id));
  const isGameOver = about.type === ConversationType.game && mine && theirs;
  const type = isGameOver ? NotificationType.CoupleGameCompleted : ANSWERED[about.type];
  notifyPartner(call, { type, about });
  sendAppEvent(call, 'connectionMeterIncreased', { score: meterScore(call.me, call.day) });
}

export function notifyOfReaction(call: Call, about: ConversationIdentity) {
  const { QuestionReacted, PackQuestionReacted } = NotificationType;
  const isOfPack = about.type === ConversationType.pack_question;
  notifyPartner(call, { type: isOfPack ? PackQuestionReacted : QuestionReacted, about });
}
