import { Card, Column, ImageIcon, Label, Row, ScrollView } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { useTranslation } from '@/core/texts';
import { Colors, withAlpha } from '@/core/theme';
import { useModalManager, type ModalOptionProps } from '@/navigation/modals';
import type { GameOption } from '@contract/content';

interface OptionProps {
  option: GameOption;
  letter: string;
  isCorrect: boolean;
  isPicked: boolean;
  /** Colour of the circle around a letter. */
  color: string;
}

function Option({ option, letter, isCorrect, isPicked, color }: OptionProps) {
  const t = useTranslation();
  const status = isCorrect ? Colors.tertiaryColor : isPicked ? Colors.vibrant : undefined;
  const verdict = t(isCorrect ? 'accessibility.right_answer' : 'accessibility.wrong_answer');
  return (
    <Row
      inline="mt:10 mnh:44 pv:8 pl:8 pr:16 br:22"
      style={{ backgroundColor: status ?? withAlpha(Colors.backgroundColor, 0.5) }}
    >
      <Column
        {...(status && { role: 'img', accessibilityLabel: verdict })}
        inline="w:28 h:28 br:14 @center"
        style={{ backgroundColor: status ? Colors.backgroundColor : color }}
      >
        {status ? (
          <ImageIcon icon={isCorrect ? 'doneIcon' : 'closeIcon'} size={18} color={status} />
        ) : (
          <Label caption1Bold white>
            {letter}
          </Label>
        )}
      </Column>
      <Label callout white={Boolean(status)} dark={!status} inline="f:1 ml:10">
        {option.text}
      </Label>
    </Row>
  );
}

interface Props extends ModalOptionProps {
  options?: GameOption[];
  prompt: string;
  /** Whether this is the user's guess about the partner; otherwise the partner's about the user. */
  isUser: boolean;
  pickedAnswerId: string;
  correctAnswerId: string;
}

/** All options of a question, with the guess and the truth marked. */
export function AnswerModal(props: Props) {
  const { options = [], prompt, isUser, pickedAnswerId, correctAnswerId } = props;
  const { hide } = useModalManager();
  const { partnerName } = useCurrentPairing();
  return (
    <Card inline="ov:hidden mxh:80%">
      <Row inline="h:44 bbw:1 bbc:@borderColor ph:16">
        <Label
          caption1Bold
          numberOfLines={1}
          tr={isUser ? 'game.results_your_answer' : 'game.results_partner_answer'}
          trOptions={{ name: partnerName }}
          inline="f:1"
        />
        <ImageIcon icon="closeIcon" onPress={hide} />
      </Row>
      <ScrollView bounces={false}>
        <Label bodyBold inline="p:16">
          {prompt}
        </Label>
        {options.length ? (
          <Column
            inline={['ph:16 pt:6 pb:16', isUser ? 'bg:@primaryColorLight' : 'bg:@lightHighlight']}
          >
            {options.map((option, index) => (
              <Option
                key={option.id}
                option={option}
                letter={String.fromCharCode(65 + index)}
                isCorrect={option.id === correctAnswerId}
                isPicked={option.id === pickedAnswerId}
                color={isUser ? Colors.primaryColor : Colors.vibrant}
              />
            ))}
          </Column>
        ) : null}
      </ScrollView>
    </Card>
  );
}
