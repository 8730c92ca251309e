import { ConversationType } from '../../../contract/contentEnums';
import type { PackQuestionRecord, QuestionPackRecord } from '../../../contract/questions';
import { topicOf } from '../../content/areas';
import { packIdOf, packIn } from '../../content/packs';
import type { Call } from '../../http/Call';
import { contentImage } from '../../pictures/contentImage';
import { conversationKey } from '../../state/answers';
import { isBookmarked } from '../../state/bookmarks';
import { answerFields } from './answers';
import { guideOf } from './guide';

export function packRecord(call: Call, id: string): QuestionPackRecord | undefined {
  const pack = packIn(call.language, id);
  if (!pack) return undefined;
  const { area, questions, title, invariantTitle, description } = pack;
  const image = contentImage(call, pack.picture);
  const guide = guideOf(call, pack);
  const records = questions.map((question): PackQuestionRecord => ({
    ...question,
    image: contentImage(call, area.picture),
    guide,
    topics: [topicOf(area)],
    bookmarked: isBookmarked(call.me, 'pack_question', question.id),
    ...answerFields(call, conversationKey(ConversationType.pack_question, question.id)),
  }));
  const count = (test: (question: PackQuestionRecord) => boolean) => records.filter(test).length;
  const notViewed = count(question => question.hasNonViewedAnswer);
  return {
    id,
    title,
    invariantTitle,
    description,
    image,
    guide: guide && { ...guide, image },
    totalQuestions: records.length,
    answeredQuestions: count(question => question.hasUserAnswer),
    answeredByPartnerQuestions: count(question => question.hasPartnerAnswer),
    finishedQuestions: count(question => question.hasUserAnswer && question.hasPartnerAnswer),
    nonViewedAnswers: notViewed,
    nonViewedPartnerAnswers: notViewed,
    bookmarked: isBookmarked(call.me, 'question_pack', id),
    questions: records,
  };
}

/** Outside its pack a question names the pack that it is from. */
export function packQuestionRecord(call: Call, id: string): PackQuestionRecord | undefined {
  const pack = packRecord(call, packIdOf(id) ?? '');
  const question = pack?.questions.find(one => one.id === id);
  return (
    question && {
      ...question,
      packId: pack?.id,
      packImage: pack?.image,
      packGuideImage: pack?.guide?.image,
    }
  );
}
