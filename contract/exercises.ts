import type { SuggestionStatus } from './contentEnums';
import type { ContentColor, ContentImage, ContentTopic } from './contentShared';
import type { LinkType } from './profileEnums';

/** An expert. */
export interface AuthorRecord {
  id: string;
  name: string;
  headline: string;
  bio: string;
  portraitImage: ContentImage;
  image: ContentImage;
  color?: ContentColor;
  links?: { type: LinkType; url: string; text: string }[];
}

interface PartnerProgress {
  completed: boolean;
  /** Id of the chosen option; absent until answered. */
  answer?: string;
  answerEdited: boolean;
}

export interface ExerciseStatus {
  user: PartnerProgress & { hasNonViewedAnswer: boolean };
  partner?: PartnerProgress;
}

/** A tip or exercise. */
export interface ExerciseRecord {
  id: string;
  title: string;
  invariantTitle: string;
  description: string;
  text: { html: string };
  topics: ContentTopic[];
  author: AuthorRecord;
  bookmarked: boolean;
  matchesRequestedLanguage: boolean;
  new: boolean;
  seen: boolean;
  completed: boolean;
  suggestion: SuggestionStatus;
  partnerExercise?: { prompt: string; options: { id: string; text: string }[] };
  status: ExerciseStatus;
}

export interface ExerciseRequest {
  exerciseId: string;
}
export interface AnswerExerciseRequest {
  optionId: string;
}
