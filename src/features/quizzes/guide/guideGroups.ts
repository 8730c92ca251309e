import type { TextKey } from '@/core/texts';
import { ResponseArea, type QuizQuestionRecord } from '@contract/content';

interface Group {
  title: TextKey;
  questions: QuizQuestionRecord[];
}

const AREAS = [
  { title: 'weekly-quiz.guide_growth-areas', area: ResponseArea.Growth },
  { title: 'weekly-quiz.guide_strength-areas', area: ResponseArea.Strength },
  { title: 'weekly-quiz.guide_neutral-areas', area: ResponseArea.Neutral },
  // Statements that the service hasn't classified yet.
  { title: 'weekly-quiz.guide_question-areas', area: undefined },
] as const;

const KNOWN = new Set<unknown>(AREAS.map(({ area }) => area));

/** Groups the statements by result. Those that need the most work come first. */
export const toDiscussionGuide = (questions: QuizQuestionRecord[] = []): Group[] =>
  AREAS.map(({ title, area }) => ({
    title,
    questions: questions.filter(
      question => (KNOWN.has(question.area) ? question.area : undefined) === area,
    ),
  })).filter(group => group.questions.length > 0);
