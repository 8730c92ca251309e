import { z } from 'zod';

import lengths from '../../../assets/remote/clips/index.json';
import { ConversationType } from '../../../contract/contentEnums';
import type { Guide } from '../../../contract/contentShared';
import type {
  PackQuestionRecord,
  QuestionPackRecord,
  PackQuestionWriteReply,
  QuestionPackReply,
  QuestionPacksReply,
} from '../../../contract/questions';
import { topicOf } from '../../content/areas';
import { expertIn } from '../../content/experts';
import { packIdOf, packIn, packIds } from '../../content/packs';
import type { Call } from '../../http/Call';
import { Refusal } from '../../http/checks';
import { route, routeWithBody } from '../../http/route';
import { contentImage } from '../../pictures/servePicture';
import { conversationKey } from '../../state/answers';
import { isBookmarked } from '../../state/bookmarks';
import {
  answerFields,
  AnswerText,
  editAnswer,
  Reaction,
  reactToAnswer,
  storeAnswer,
} from './answers';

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

/** A question from a pack as it is shown outside the pack, with the pack's id. */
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

/** The expert who guides through a pack in a video; undefined if the pack has no video. */
function guideOf(call: Call, pack: { id: string; expert?: string }): Guide | undefined {
  const expert = pack.expert && expertIn(call.language, pack.expert);
  const name = `${pack.id}-${call.language}`;
  const videoDuration = (lengths as Record<string, number>)[name];
  if (!expert || !videoDuration) return undefined;
  const { id, headline, color } = expert;
  return {
    image: contentImage(call, expert.picture),
    videoUrl: `${call.origin}/bucket/clips/${name}.mp4`,
    screenshotUrl: contentImage(call, `clips/${name}`).url,
    videoDuration,
    matchesRequestedLanguage: true,
    author: { id, name: expert.name, headline, color: { hex: color } },
  };
}

const Question = { packId: z.string(), questionId: z.string() };
const Answer = z.object({ ...Question, message: AnswerText });

function keyOf({ packId, questionId }: { packId: string; questionId: string }) {
  if (packIdOf(questionId) !== packId) throw new Refusal(404, 'The pack has no such question');
  return conversationKey(ConversationType.pack_question, questionId);
}

const done: PackQuestionWriteReply = { success: true };

export const questionPackRoutes = [
  route('GET', '/questionPacks/', (call): QuestionPacksReply => ({
    packs: packIds.flatMap(id => packRecord(call, id) ?? []),
  })),

  route('GET', '/questionPacks/today', () => ({})),

  route('GET', '/questionPacks/{id}', (call): QuestionPackReply => {
    const pack = packRecord(call, call.parameters.id);
    if (!pack) throw new Refusal(404, 'There is no such pack');
    return { pack };
  }),

  routeWithBody('POST', '/questionPacks/answer', Answer, (call, body) => {
    storeAnswer(call, keyOf(body), { text: body.message });
    return done;
  }),

  routeWithBody('POST', '/questionPacks/edit', Answer, (call, body) => {
    editAnswer(call, keyOf(body), body.message);
    return done;
  }),

  routeWithBody(
    'PUT',
    '/questionPacks/reaction',
    z.object({ ...Question, reaction: Reaction }),
    (call, body) => {
      reactToAnswer(call, keyOf(body), body.reaction);
      return done;
    },
  ),
];
