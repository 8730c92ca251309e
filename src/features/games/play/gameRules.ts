import { capitalise } from '@/lib/utils';
import type { CoupleGameRecord, GameQuestionRecord } from '@contract/content';
import type { CoupleGameAnswer } from '@contract/games';

export enum CoupleGameStep {
  Intro,
  UserIntro,
  UserQuestion,
  PartnerIntro,
  PartnerQuestion,
  Waiting,
  LoadingResults,
  Results,
}

interface Step {
  type: CoupleGameStep;
  /** Position of the question, 0 for other steps. */
  index: number;
}

/** All steps of a game, one a page. */
export function processGame(game: CoupleGameRecord): Step[] {
  const step = (type: CoupleGameStep, index = 0) => ({ type, index });
  const questions = (type: CoupleGameStep) =>
    Array.from({ length: game.numberOfQuestions }, (_, index) => step(type, index));
  return [
    step(CoupleGameStep.Intro),
    step(CoupleGameStep.UserIntro),
    ...questions(CoupleGameStep.UserQuestion),
    step(CoupleGameStep.PartnerIntro),
    ...questions(CoupleGameStep.PartnerQuestion),
    step(game.hasPartnerAnswer ? CoupleGameStep.LoadingResults : CoupleGameStep.Waiting),
    step(CoupleGameStep.Results),
  ];
}

/** By question: what the user chose, for themselves and for the partner. */
export type Picks = Record<
  string,
  Partial<Pick<CoupleGameAnswer, 'correctOptionId' | 'guessOptionIdForPartner'>>
>;

/** Drops earlier picks whose question or option the game no longer has. */
export const stillOffered = ({ questions }: CoupleGameRecord, picks: Picks): Picks =>
  Object.fromEntries(
    questions.map(({ id, options }) => {
      const { correctOptionId, guessOptionIdForPartner } = picks[id] ?? {};
      const offered = (optionId?: string) => options.find(option => option.id === optionId)?.id;
      return [
        id,
        {
          correctOptionId: offered(correctOptionId),
          guessOptionIdForPartner: offered(guessOptionIdForPartner),
        },
      ];
    }),
  );

/**
 * The page to start on: where the user left off or, if they have finished, the page before the results. Once
 * the results were seen, it is the results page.
 */
export function getInitialPage(game: CoupleGameRecord, picks: Picks = {}): number {
  const { questions, hasUserAnswer, hasPartnerAnswer, hasNonViewedAnswer } = game;
  const steps = processGame(game);
  const results = steps.length - 1;
  if (hasUserAnswer) return hasPartnerAnswer && !hasNonViewedAnswer ? results : results - 1;
  if (!questions.length) return 0;

  const next = steps.findIndex(({ type, index }) => {
    const pick = picks[questions[index]?.id ?? ''];
    if (type === CoupleGameStep.UserQuestion) return !pick?.correctOptionId;
    return type === CoupleGameStep.PartnerQuestion && !pick?.guessOptionIdForPartner;
  });
  if (next < 0) return results - 1;
  if (steps[next]?.index) return next;
  // Start with the introduction that comes before the first question of each round.
  return steps[next]?.type === CoupleGameStep.UserQuestion ? 0 : next - 1;
}

/** Undefined while a pick is missing. */
export function toAnswers(
  questions: GameQuestionRecord[],
  picks: Picks,
): CoupleGameAnswer[] | undefined {
  const answers = questions.flatMap(({ id }) => {
    const { correctOptionId, guessOptionIdForPartner } = picks[id] ?? {};
    return correctOptionId && guessOptionIdForPartner
      ? [{ questionId: id, correctOptionId, guessOptionIdForPartner }]
      : [];
  });
  return answers.length && answers.length === questions.length ? answers : undefined;
}

interface Segment {
  text: string;
  highlighted: boolean;
}

/** Splits a prompt into plain and highlighted text; braces mark the highlighted. */
export function parsePrompt(prompt: string): Segment[] {
  const segments: Segment[] = [];
  let text = '';
  const end = (highlighted: boolean) => {
    if (text || highlighted) segments.push({ text, highlighted });
    text = '';
  };
  for (const character of prompt) {
    if (character === '{') end(false);
    else if (character === '}') {
      // The placeholder for the partner's name, such as "your partner", may be at the start of the sentence.
      if (!segments.length) text = capitalise(text);
      end(true);
    } else text += character;
  }
  end(false);
  return segments;
}
