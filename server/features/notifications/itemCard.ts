import { ConversationType } from '../../../contract/contentEnums';
import type { ConversationIdentity } from '../../../contract/conversations';
import type { SupportedLanguages } from '../../../contract/profileEnums';
import { exerciseIn } from '../../content/exercises';
import { expertIn } from '../../content/experts';
import { gameIn } from '../../content/game';
import { packIdOf, packIn } from '../../content/packs';
import { questionIn } from '../../content/questions';
import { quizIn } from '../../content/quiz';

/** What a notification shows about an item and what it opens. It never reveals an answer. */
interface ItemCard {
  title: string;
  picture: string;
  /** Id of the item that a tap in the chat opens. */
  actionId: string;
  extras?: object;
  /** The data of the push, which says what a tap on it opens. */
  push: object;
}

type CardOf = (language: SupportedLanguages, id: string) => ItemCard | undefined;

const CARDS: Record<ConversationType, CardOf> = {
  [ConversationType.question]: (language, id) => {
    const question = questionIn(language, id);
    return (
      question && {
        title: question.question,
        picture: question.area.picture,
        actionId: id,
        push: { type: 'daily_question', id },
      }
    );
  },

  [ConversationType.pack_question]: (language, id) => {
    const pack = packIn(language, packIdOf(id) ?? '');
    const questionIndex = pack?.questions.findIndex(question => question.id === id) ?? -1;
    return (
      pack && {
        title: pack.questions[questionIndex]?.question ?? pack.title,
        picture: pack.area.picture,
        actionId: pack.id,
        extras: { packQuestionId: id, questionIndex },
        push: { packId: pack.id, questionIndex },
      }
    );
  },

  [ConversationType.quiz]: (language, id) => {
    const quiz = quizIn(language, id);
    return (
      quiz && {
        title: quiz.heading,
        picture: quiz.area?.picture ?? 'areas/emotional-connection',
        actionId: id,
        push: { type: 'couple_quiz', quizId: id },
      }
    );
  },

  [ConversationType.game]: (language, id) => {
    const game = gameIn(language, id);
    return (
      game && {
        title: game.title,
        picture: `games/${game.area.id}`,
        actionId: id,
        push: { type: 'couple_game', gameId: id },
      }
    );
  },

  [ConversationType.tip]: (language, id) => {
    const exercise = exerciseIn(language, id);
    const expert = exercise && expertIn(language, exercise.expert);
    return (
      exercise && {
        title: exercise.title,
        picture: expert?.portrait ?? exercise.area.picture,
        actionId: id,
        extras: expert && { color: { hex: expert.color } },
        push: { type: 'tip', tipId: id },
      }
    );
  },
};

export const itemCard = (language: SupportedLanguages, { type, id }: ConversationIdentity) =>
  CARDS[type](language, id);
