import { ConversationType } from '../../contract/contentEnums';
import type { NudgeAnswer } from '../../contract/nudges';
import type { Call } from '../http/Call';
import { oneOf } from '../http/checks';
import { Refusal } from '../http/Refusal';
import { route } from '../http/route';
import { conversationKey } from '../state/answers';

const PAUSE_MS = 12 * 3_600_000;

function keyOf({ parameters: { type, id } }: Call<'type' | 'id'>) {
  const { data } = oneOf(ConversationType).safeParse(type);
  if (!data) throw new Refusal(404, 'There is no such kind of conversation');
  return conversationKey(data, id);
}

function statusOf({ me, now }: Call, key: string): NudgeAnswer {
  const left = Math.ceil(((me.nudges[key] ?? 0) + PAUSE_MS - now) / 1000);
  return {
    nudgeRequestStatus:
      left > 0
        ? { status: 'disabled', disabledInSeconds: left, reason: 'already_nudged' }
        : { status: 'enabled', disabledInSeconds: 0, reason: '' },
  };
}

export const nudgeRoutes = [
  route('GET', '/nudges/{type}/{id}/status', call => statusOf(call, keyOf(call))),

  route('POST', '/nudges/{type}/{id}', call => {
    const key = keyOf(call);
    if (!call.partner) throw new Refusal(409, 'There is nobody to nudge');
    if (statusOf(call, key).nudgeRequestStatus.status === 'enabled') call.me.nudges[key] = call.now;
    return statusOf(call, key);
  }),
];
