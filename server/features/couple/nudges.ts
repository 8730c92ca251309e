import type { NudgeReply } from '../../../contract/conversations';
import type { Call } from '../../http/Call';
import { Refusal } from '../../http/checks';
import { route } from '../../http/route';
import { conversationIn, conversationKeyIn } from '../conversations/conversationItems';
import { ANSWERED, notifyPartner } from '../notifications/notifyPartner';

const PAUSE_MS = 3_600_000;

function statusOf({ me, now }: Call, key: string): NudgeReply {
  const left = Math.ceil(((me.nudges[key] ?? 0) + PAUSE_MS - now) / 1000);
  return {
    nudgeRequestStatus:
      left > 0
        ? { status: 'disabled', disabledInSeconds: left, reason: 'already_nudged' }
        : { status: 'enabled', disabledInSeconds: 0, reason: '' },
  };
}

export const nudgeRoutes = [
  route('GET', '/nudges/{type}/{id}/status', call => statusOf(call, conversationKeyIn(call))),

  route('POST', '/nudges/{type}/{id}', call => {
    const key = conversationKeyIn(call);
    if (!call.partner) throw new Refusal(409, 'There is no partner to nudge');
    if (statusOf(call, key).nudgeRequestStatus.status === 'enabled') {
      call.me.nudges[key] = call.now;
      const about = conversationIn(call);
      notifyPartner(call, { type: ANSWERED[about.type], about, source: 'nudge' });
    }
    return statusOf(call, key);
  }),
];
