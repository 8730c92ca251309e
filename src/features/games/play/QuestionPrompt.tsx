import { Label } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';

import { parsePrompt } from './parsePrompt';

interface Props {
  /** Asks about the user, else about the partner. */
  isUser: boolean;
  prompt: string;
}

/** A question with the name of whom it is about set off. */
export function QuestionPrompt({ isUser, prompt }: Props) {
  const t = useTranslation();
  const { isTwained, partnerName } = useCurrentPairing();
  const name = isTwained ? partnerName : t('game.question_your_partner');
  const segments = parsePrompt(prompt.replaceAll('partner_name', () => name));
  const color = isUser ? Colors.primaryColor : Colors.highlight;
  return (
    <Label title2Bold accessibilityRole="header">
      {segments.map(({ text, highlighted }, index) =>
        highlighted && segments.length > 1 ? (
          <Label key={index} title2Bold color={color}>
            {text}
          </Label>
        ) : (
          text
        ),
      )}
    </Label>
  );
}
