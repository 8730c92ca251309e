import { z } from 'zod';

import { EmptyAnswer, route, routeWithBody } from '../../http/route';
import { unregisterDevice } from '../../state/devices';
import { forget } from '../../state/forget';
import { separatePartners } from '../../state/linkPartners';

export const accountRoutes = [
  routeWithBody(
    'POST',
    '/auth/account/logout',
    z.object({ deviceToken: z.string() }),
    ({ service, me }) => unregisterDevice(service.state, me),
  ),

  /** Accepted rather than done: the caller needn't wait until everything is removed. */
  route('DELETE', '/authV2/account', call => {
    if (call.partner) separatePartners(call.me, call.partner);
    forget(call);
    return new EmptyAnswer(202);
  }),
];
