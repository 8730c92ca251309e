import { z } from 'zod';

import { ConversationRecommendationState, ConversationType } from '../../../contract/contentEnums';
import type { ConversationRecommendation } from '../../../contract/conversations';
import type { PreferencesReply, SetPreferencesRequest } from '../../../contract/preferences';
import { RelationshipArea } from '../../../contract/profileEnums';
import { areasIn } from '../../content/areas';
import { dailyQuestions, questionIdOf } from '../../content/questions';
import type { Call } from '../../http/Call';
import { route, routeWithBody } from '../../http/route';
import { contentImage } from '../../pictures/servePicture';
import { answersOf, conversationKey } from '../../state/answers';
import { conversationEntries } from '../conversations/conversationItems';
import { sendAppEvent } from '../notifications/sendAppEvent';

const Preferences: z.ZodType<SetPreferencesRequest> = z.object({
  preferenceTopicIds: z.array(z.string()),
});

/** Questions on the chosen topics that wait for an answer, without today's. */
const candidates = (call: Call) =>
  dailyQuestions
    .filter(({ area }) => call.me.preferredAreas?.includes(area))
    .map(({ id }) => id)
    .filter(id => id !== questionIdOf(call.day))
    .filter(id => !answersOf(call, conversationKey(ConversationType.question, id)).mine);

export function recommendation(call: Call): ConversationRecommendation {
  const { userId } = call.me.profile;
  if (!call.me.preferredAreas?.length)
    return { userId, state: ConversationRecommendationState.ConversationPreferencesNotSet };
  const ids = candidates(call);
  const id = ids[call.me.shuffles % ids.length];
  if (!id) return { userId, state: ConversationRecommendationState.Drained };
  const [conversation] = conversationEntries(call, [{ id, type: ConversationType.question }]);
  return { userId, state: ConversationRecommendationState.Valid, conversation };
}

function sendRecommendationEvent(call: Call) {
  const { state, conversation } = recommendation(call);
  const conversationId = conversation?.identity.id ?? '';
  sendAppEvent(call, 'conversationRecommendationChanged', { state, conversationId });
}

export const recommendationRoutes = [
  route('GET', '/conversations/recommendations', recommendation),

  route('POST', '/conversations/recommendations', call => {
    call.me.shuffles += 1;
    sendRecommendationEvent(call);
  }),

  route('GET', '/conversations/recommendations/preferences', (call): PreferencesReply => ({
    topics: areasIn(call.language).map(area => ({
      id: area.id,
      title: area.name,
      description: area.description,
      image: contentImage(call, `topics/${area.id}`),
      isSelected: call.me.preferredAreas?.includes(area.id) ?? false,
      isSpecialCategoryData: area.id === RelationshipArea.SexAndIntimacy,
    })),
  })),

  routeWithBody(
    'PUT',
    '/conversations/recommendations/preferences',
    Preferences,
    (call, { preferenceTopicIds }) => {
      call.me.preferredAreas = preferenceTopicIds;
      sendRecommendationEvent(call);
    },
  ),
];
