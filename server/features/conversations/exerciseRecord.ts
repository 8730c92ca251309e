import { ConversationType, SuggestionStatus } from '../../../contract/contentEnums';
import type { AuthorRecord, ExerciseRecord } from '../../../contract/exercises';
import { topicOf } from '../../content/areas';
import { exerciseIn } from '../../content/exercises';
import { expertIn } from '../../content/experts';
import type { Call } from '../../http/Call';
import { contentImage } from '../../pictures/contentImage';
import { answersOf, conversationKey } from '../../state/answers';
import { isBookmarked } from '../../state/bookmarks';
import type { Answer } from '../../state/Couple';
import type { Person } from '../../state/Person';

export const exerciseKey = (id: string) => conversationKey(ConversationType.tip, id);

/** Under which an exercise's one question is kept. */
export const ANSWER = 'answer';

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

/** Tells that the partner has answered, and not what. */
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
