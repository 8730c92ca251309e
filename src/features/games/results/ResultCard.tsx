import { Card, Column, ImageIcon, Label, Pressable, Row } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';
import { UserAvatar } from '@/features/shared';
import { useModalManager } from '@/navigation/modals';
import type { CoupleGameResults, GameGuess, GameOption } from '@contract/content';

import { AnswerModal } from './AnswerModal';

interface GuessProps {
  /** Whether this is the user's guess about the partner; otherwise the partner's about the user. */
  isUser: boolean;
  guess: GameGuess;
  onPress: () => void;
}

function Guess({ isUser, guess, onPress }: GuessProps) {
  const t = useTranslation();
  const { partnerName } = useCurrentPairing();
  const color = guess.correct ? Colors.tertiaryColor : Colors.vibrant;
  return (
    <Pressable
      onPress={onPress}
      inline={['f:1 ai:center p:12', isUser ? 'bg:@primaryColorLight' : 'bg:@lightHighlight']}
    >
      <Label
        caption2Semibold
        center
        tr={isUser ? 'game.results_your_answer' : 'game.results_partner_answer'}
        trOptions={{ name: partnerName }}
      />
      <Column
        role="img"
        accessibilityLabel={t(
          guess.correct ? 'accessibility.right_answer' : 'accessibility.wrong_answer',
        )}
        inline="w:24 h:24 br:12 @center mv:8"
        style={{ backgroundColor: color }}
      >
        <ImageIcon icon={guess.correct ? 'doneIcon' : 'closeIcon'} size={16} light />
      </Column>
      <Column
        inline="as:stretch br:16 bw:1 pv:6 ph:10 bg:@backgroundColor"
        style={{ borderColor: color }}
      >
        <Label caption1 center>
          {guess.answerOptionPrompt}
        </Label>
      </Column>
      <Row inline="mnh:22 mt:6 jc:center">
        {guess.correct ? null : (
          <>
            <UserAvatar isUser={!isUser} size={16} />
            <Label caption2 color={isUser ? Colors.highlight : Colors.primaryColor} inline="ml:6">
              {guess.correctAnswerOptionPrompt}
            </Label>
          </>
        )}
      </Row>
    </Pressable>
  );
}

type QuestionResult = CoupleGameResults['questionResults'][number];

interface Props extends QuestionResult {
  /** The question's number, starting at 1. */
  number: number;
  options: GameOption[];
}

/** One question of a game with both guesses; a press shows all options. */
export function ResultCard({ number, prompt, user, partner, options }: Props) {
  const { show } = useModalManager();
  const showOptions = (isUser: boolean, guess: GameGuess) => () =>
    show(
      <AnswerModal
        options={options}
        prompt={prompt}
        isUser={isUser}
        pickedAnswerId={guess.answerOptionId}
        correctAnswerId={guess.correctAnswerOptionId}
      />,
    );
  return (
    <Card inline="ov:hidden mb:16">
      <Row inline="p:16 ai:flex-start">
        <Label bodyBold>{number}. </Label>
        <Label body inline="f:1">
          {prompt}
        </Label>
      </Row>
      <Row inline="ai:stretch">
        <Guess isUser guess={user} onPress={showOptions(true, user)} />
        <Guess isUser={false} guess={partner} onPress={showOptions(false, partner)} />
      </Row>
    </Card>
  );
}
