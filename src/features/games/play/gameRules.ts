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

/** Those who have played begin at the reveal, and at the results once they have seen these. */
export function getInitialPage(game: CoupleGameRecord): number {
  const { hasUserAnswer, hasPartnerAnswer, hasNonViewedAnswer } = game;
  if (!hasUserAnswer) return 0;
  const results = processGame(game).length - 1;
  return hasPartnerAnswer && !hasNonViewedAnswer ? results : results - 1;
}

/** By question: what the user chose, for themselves and for the partner. */
export type Picks = Record<
  string,
  Partial<Pick<CoupleGameAnswer, 'correctOptionId' | 'guessOptionIdForPartner'>>
>;

/** Nothing while a pick is missing. */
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

/** Splits a prompt at its braces, which stand around what is set off. */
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
      // A name's stand-in, such as "your partner", may begin the sentence.
      if (!segments.length) text = capitalise(text);
      end(true);
    } else text += character;
  }
  end(false);
  return segments;
}
