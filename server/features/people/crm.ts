import { z } from 'zod';

import type { MarketingChannelsReply, UserSubscriptionsReply } from '../../../contract/user';
import { Refusal } from '../../http/checks';
import { route, routeWithBody } from '../../http/route';

/** The kinds of message that people can turn off; the app has texts for each name. */
const CHANNELS: MarketingChannelsReply = [
  ['1', 'engagement'],
  ['2', 'newsletter'],
  ['3', 'promotions'],
  ['4', 'reminders'],
];

function known(id: string) {
  if (!CHANNELS.some(([one]) => one === id)) throw new Refusal(404, 'There is no such channel');
  return id;
}

export const crmRoutes = [
  route('GET', '/crm/marketingChannelsMapping', () => CHANNELS),

  route('GET', '/crm/userSubscriptions', ({ me }): UserSubscriptionsReply =>
    CHANNELS.map(([id]) => id).filter(id => !me.unsubscribed.includes(id)),
  ),

  route('PUT', '/crm/userSubscriptions/{id}/subscribe', ({ me, parameters }) => {
    const id = known(parameters.id);
    me.unsubscribed = me.unsubscribed.filter(one => one !== id);
  }),

  route('DELETE', '/crm/userSubscriptions/{id}/unsubscribe', ({ me, parameters }) => {
    me.unsubscribed = [...new Set([...me.unsubscribed, known(parameters.id)])];
  }),

  routeWithBody(
    'PUT',
    '/crm/experiments',
    z.object({ experiments: z.record(z.string(), z.string()) }),
    ({ me }, { experiments }) => {
      me.experiments = experiments;
    },
  ),
];
