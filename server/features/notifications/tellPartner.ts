import type { ConversationIdentity } from '../../../contract/contentConversations';
import type { NotificationType } from '../../../contract/contentEnums';
import { chatErrands } from '../../chatClient';
import type { ByLanguage } from '../../content/byLanguage';
import type { Call } from '../../http/Call';
import { contentImage } from '../../pictures/contentImage';
import { pushTo } from '../../state/devices';
import { orderErrand } from '../../state/errands';
import { languageOf, type Person } from '../../state/Person';
import { ensureCoupleChannel } from '../couple/coupleChat';
import { itemCard } from './itemCard';
import de from './texts/de-DE.json';
import en from './texts/en-US.json';
import fr from './texts/fr-FR.json';

const TEXTS: ByLanguage<typeof en> = { 'en-US': en, 'de-DE': de, 'fr-FR': fr };

interface Told {
  type: Exclude<NotificationType, 'twained'>;
  about?: ConversationIdentity;
  source?: 'nudge';
  /** A changed photo. */
  image?: { url: string; blurHash: string };
}

/** The notification as one of the two reads it, in their language. */
function viewFor(reader: Person, other: Person, { type, about, source }: Told, isAuthor: boolean) {
  const language = languageOf(reader);
  const { kinds, titles } = TEXTS[language];
  const title = titles[source ?? type][isAuthor ? 0 : 1] ?? '';
  return {
    title: title.replace('{name}', () => other.profile.name ?? ''),
    heading: about && kinds[about.type],
    body: about && itemCard(language, about)?.title,
  };
}

/** Tells the partner what the user did: by a card in the couple's chat, and by a push. */
export function tellPartner(call: Call, told: Told) {
  const { service, me, partner, couple } = call;
  if (!partner) return;
  const { type, about, source, image } = told;
  const card = about && itemCard(call.language, about);
  const view = viewFor(partner, me, told, false);

  if (service.chat) {
    const notification = {
      type,
      source,
      image: image?.url ?? (card && contentImage(call, card.picture).url),
      actionId: card?.actionId,
      extras: { ...card?.extras, blurHash: image?.blurHash },
      user: viewFor(me, partner, told, true),
      partner: view,
    };
    const channelId = ensureCoupleChannel(service, couple);
    const message = { text: '', related_notification: notification };
    const chat = chatErrands.write(channelId, me.profile.userId, message);
    orderErrand(service.state, { chat });
  }

  pushTo(service.state, partner, {
    title: view.title,
    body: view.body ?? '',
    // A push about no item makes the app fetch the profile again.
    additionalData: { ...(card?.push ?? { deeplink: 'twained://us' }), tracking: source ?? type },
  });
}
