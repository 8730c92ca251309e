import { z } from 'zod';

import type {
  ChatTokenAnswer,
  CoupleChannelAnswer,
  RegisterDeviceAnswer,
} from '../../contract/chat';
import { ensureCoupleChannel } from './coupleChat';
import type { Call } from '../http/Call';
import { Refusal } from '../http/Refusal';
import { route, routeWithBody } from '../http/route';

const chatOf = ({ service }: Call) => {
  if (!service.chat) throw new Refusal(503, 'No chat service runs');
  return service.chat;
};

export const chatRoutes = [
  route('POST', '/chat/token', (call): ChatTokenAnswer => ({
    userToken: chatOf(call).userToken(call.me.profile.userId),
  })),

  routeWithBody(
    'POST',
    '/chat/register-device',
    z.object({ token: z.string() }),
    (): RegisterDeviceAnswer => ({ success: true }),
  ),

  route('GET', '/chat/legacy-chat', async (call): Promise<CoupleChannelAnswer> => {
    if (!call.partner) throw new Refusal(404, 'There is no partner to chat with');
    return { legacyChannelId: await ensureCoupleChannel(chatOf(call), call.me) };
  }),
];
