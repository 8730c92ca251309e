import { z } from 'zod';

import { EmptyAnswer, route, routeWithBody } from '../../http/route';
import { dropPicture } from '../../pictures/dropPicture';
import { separatePartners } from '../../state/linkPartners';
import { forget } from '../../state/ServiceState';
import { closeCoupleChat } from '../couple/coupleChat';

export const accountRoutes = [
  routeWithBody('POST', '/auth/account/logout', z.object({ deviceToken: z.string() }), () => ({})),

  /** Accepted rather than done: nobody has to wait until everything is gone. */
  route('DELETE', '/authV2/account', async ({ service, me, partner, couple }) => {
    const { userId } = me.profile;
    if (partner) separatePartners(me, partner);
    forget(service.state, userId).forEach(picture => dropPicture(service, picture));
    if (partner) await closeCoupleChat(service, couple);
    await service.accounts.remove(userId);
    return new EmptyAnswer(202);
  }),
];
