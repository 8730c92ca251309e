import { ConversationType } from '../../../contract/contentEnums';
import type { QuestionRecord } from '../../../contract/questions';
import { topicOf } from '../../content/areas';
import { questionIdOf, questionIn } from '../../content/questions';
import type { Call } from '../../http/Call';
import { contentImage } from '../../pictures/contentImage';
import { conversationKey } from '../../state/answers';
import { isBookmarked } from '../../state/bookmarks';
import { answerFields } from './answers';

export function questionRecord(call: Call, id: string): QuestionRecord | undefined {
  const question = questionIn(call.language, id);
  if (!question) return undefined;
  const { area, ...texts } = question;
  return {
    ...texts,
    image: contentImage(call, area.picture),
    topics: [topicOf(area)],
    current: id === questionIdOf(call.day),
    isD0: id === questionIdOf(call.me.profile.created.slice(0, 10)),
    bookmarked: isBookmarked(call.me, 'question', id),
    ...answerFields(call, conversationKey(ConversationType.question, id)),
  };
}
