import type { Call } from '../../http/Call';
import { answersOf, conversationOfKey, setAnswer } from '../../state/answers';
import type { Answer } from '../../state/Couple';
import { finishActivity } from '../../state/finishActivity';
import { tellOfChange } from '../couple/coupleChat';
import { tellOfAnswer } from '../notifications/tellOfAnswer';

/** An answer counts as an activity once; sent again, it takes the place of the first. */
export function storeAnswer(call: Call, key: string, answer: Partial<Answer>) {
  const { mine } = answersOf(call, key);
  setAnswer(call.couple, call.me, key, { at: call.now, ...mine, ...answer });
  tellOfChange(call, key);
  if (mine) return;
  const about = conversationOfKey(key);
  finishActivity(call, about.type);
  tellOfAnswer(call, about);
}
