import { z } from 'zod';

import type { StickerBackgroundReply } from '../../../contract/feedback';
import { recordOf } from '../../http/checks';
import { route, routeWithBody } from '../../http/route';

const Anything = recordOf<object>();

const Nps = z.object({
  daysFromInstall: z.number(),
  interval: z.string(),
  twainedId: z.string(),
  platform: z.string(),
  text: z.string(),
  rating: z.number().int().min(0).max(10),
});

/** These are checked as the real service would, and not stored. */
export const feedbackRoutes = [
  routeWithBody('POST', '/feedback/nps', Nps, () => ({})),
  routeWithBody('POST', '/feedback/checkin', Anything, () => ({})),
  routeWithBody('POST', '/feedback/rating', Anything, () => ({})),
  route('POST', '/feedback/test', () => ({})),
  routeWithBody('POST', '/conversation-ratings/', Anything, () => ({})),
  route('GET', '/conversation-ratings/{conversationId}', () => ({})),

  route('GET', '/share/sticker-background/{imageUrl}', call => {
    const address = encodeURIComponent(call.parameters.imageUrl);
    const backgroundUrl = `${call.origin}/resized/${address}?w=750&fm=webp&blur=25`;
    return { backgroundUrl } satisfies StickerBackgroundReply;
  }),
];
