import { z } from 'zod';

import {
  ConversationType,
  SuggestionStatus,
  NotificationType,
} from '../../../contract/contentEnums';
import type {
  AuthorRecord,
  ExerciseRecord,
  AnswerExerciseRequest,
  ExerciseRequest,
} from '../../../contract/exercises';
import type { AuthorReply } from '../../../contract/explore';
import { topicOf } from '../../content/areas';
import { exerciseIn } from '../../content/exercises';
import { expertIn } from '../../content/experts';
import type { Call } from '../../http/Call';
import { Refusal } from '../../http/checks';
import { route, routeWithBody } from '../../http/route';
import { contentImage } from '../../pictures/servePicture';
import { answersOf, conversationKey } from '../../state/answers';
import { isBookmarked } from '../../state/bookmarks';
import type { Answer } from '../../state/Couple';
import type { Person } from '../../state/Person';
import { notifyPartner } from '../notifications/notifyPartner';
import { storeAnswer } from './answers';

const exerciseKey = (id: string) => conversationKey(ConversationType.tip, id);

/** An exercise has a single question. Its answer is stored under this key. */
const ANSWER = 'answer';

export function authorRecord(call: Call, id: string): AuthorRecord | undefined {
  const expert = expertIn(call.language, id);
  if (!expert) return undefined;
  const { color, picture, portrait, ...texts } = expert;
  return {
    ...texts,
    color: { hex: color },
    image: contentImage(call, picture),
    portraitImage: contentImage(call, portrait),
    links: [],
  };
}

/** Sent in place of the partner's answer: shows that there is one without revealing it. */
const HIDDEN = 'hidden';

const hidden = (answer: Answer): Answer => ({ ...answer, choices: { [ANSWER]: HIDDEN } });

const progressOf = (person: Person, id: string, answer: Answer | undefined) => ({
  completed: person.exercises[id]?.completed ?? false,
  answer: answer?.choices?.[ANSWER],
  answerEdited: answer?.edited ?? false,
});

function suggestionOf({ couple, me }: Call, id: string): SuggestionStatus {
  const suggestion = couple.suggestions[id];
  if (!suggestion) return SuggestionStatus.none;
  const isMine = suggestion.by === me.profile.userId;
  if (suggestion.thanked)
    return isMine ? SuggestionStatus.thankedByPartner : SuggestionStatus.thankedPartner;
  return isMine ? SuggestionStatus.suggestedToPartner : SuggestionStatus.suggestedByPartner;
}

export function exerciseRecord(call: Call, id: string): ExerciseRecord | undefined {
  const exercise = exerciseIn(call.language, id);
  const author = exercise && authorRecord(call, exercise.expert);
  if (!exercise || !author) return undefined;
  const { area, html, title, invariantTitle, description, partnerExercise } = exercise;
  const { me, partner } = call;
  const { mine, theirs } = answersOf(call, exerciseKey(id));
  const { seen = false, completed = false } = me.exercises[id] ?? {};
  return {
    id,
    title,
    invariantTitle,
    description,
    text: { html },
    topics: [topicOf(area)],
    author,
    bookmarked: isBookmarked(me, 'tip', id),
    matchesRequestedLanguage: true,
    new: !seen,
    seen,
    completed,
    suggestion: suggestionOf(call, id),
    partnerExercise,
    status: {
      user: {
        ...progressOf(me, id, mine),
        hasNonViewedAnswer: mine !== undefined && theirs !== undefined && !theirs.viewed,
      },
      partner: partner && progressOf(partner, id, mine || !theirs ? theirs : hidden(theirs)),
    },
  };
}

const Exercise: z.ZodType<ExerciseRequest> = z.object({ exerciseId: z.string() });
const Choice: z.ZodType<AnswerExerciseRequest> = z.object({ optionId: z.string() });

const exercise = (id: string) => ({ type: ConversationType.tip, id });

function findExercise(call: Call, id: string) {
  const exercise = exerciseRecord(call, id);
  if (!exercise) throw new Refusal(404, 'There is no such exercise');
  return exercise;
}

const answer = (call: Call<'id'>, { optionId }: AnswerExerciseRequest) => {
  const { id, partnerExercise } = findExercise(call, call.parameters.id);
  if (!partnerExercise?.options.some(option => option.id === optionId))
    throw new Refusal(400, 'The exercise has no such option');
  const key = exerciseKey(id);
  const { mine } = answersOf(call, key);
  const edited = mine && (mine.edited || mine.choices?.[ANSWER] !== optionId);
  storeAnswer(call, key, { choices: { [ANSWER]: optionId }, edited });
};

export const exerciseRoutes = [
  // The app requests these, but doesn't use their answers.
  route('GET', '/tips', () => ({})),
  route('GET', '/tips/recommended', () => ({})),
  route('GET', '/tips/today', () => ({})),
  route('GET', '/tips/{id}/status', call => findExercise(call, call.parameters.id).status),

  route('GET', '/tips/{id}', call => findExercise(call, call.parameters.id)),

  routeWithBody('POST', '/tips/seen/', Exercise, (call, { exerciseId }) => {
    const { id, completed } = findExercise(call, exerciseId);
    call.me.exercises[id] = { seen: true, completed };
    const { theirs } = answersOf(call, exerciseKey(id));
    if (theirs) theirs.viewed = true;
  }),

  routeWithBody('POST', '/tips/complete/', Exercise, (call, { exerciseId }) => {
    call.me.exercises[findExercise(call, exerciseId).id] = { seen: true, completed: true };
  }),

  routeWithBody('POST', '/tips/suggest/', Exercise, (call, { exerciseId }) => {
    const { id } = findExercise(call, exerciseId);
    if (call.couple.suggestions[id]) return;
    call.couple.suggestions[id] = { by: call.me.profile.userId };
    notifyPartner(call, { type: NotificationType.TipSuggested, about: exercise(id) });
  }),

  routeWithBody('POST', '/tips/thank/', Exercise, (call, { exerciseId }) => {
    const suggestion = call.couple.suggestions[exerciseId];
    if (!suggestion || suggestion.by === call.me.profile.userId)
      throw new Refusal(409, 'There is no suggestion to give thanks for');
    if (suggestion.thanked) return;
    suggestion.thanked = true;
    notifyPartner(call, {
      type: NotificationType.TipSuggestionThanked,
      about: exercise(exerciseId),
    });
  }),

  routeWithBody('PUT', '/tips/{id}/answer', Choice, answer),
  routeWithBody('PATCH', '/tips/{id}/answer', Choice, answer),

  route('GET', '/author/{id}', (call): AuthorReply => {
    const author = authorRecord(call, call.parameters.id);
    if (!author) throw new Refusal(404, 'There is no such author');
    return { author };
  }),
];
