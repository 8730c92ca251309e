import { memo } from 'react';

import { Column, ImageIcon, Label, type IconName } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';
import { PartnerIcon } from '@/features/shared';
import { ResponseArea } from '@contract/content';

const AREA_COLORS = new Map([
  [ResponseArea.Growth, Colors.vibrant],
  [ResponseArea.Neutral, Colors.disabled],
  [ResponseArea.Strength, Colors.tertiaryColor],
]);

/** Statements have no area until the service has classified them. */
export const areaToColor = (area?: ResponseArea): string =>
  (area === undefined ? undefined : AREA_COLORS.get(area)) ?? Colors.primaryColor;

/** A face for 1 to 5, a clock for a missing answer. */
export const satisfactionToIcon = (level?: number): IconName =>
  level ? (`happiness${level}Icon` as IconName) : 'watchIcon';

export const answerToIcon = satisfactionToIcon;

/** Shown instead of the partner's answer if the user has no partner. */
const UntwainedIcon = memo(function UntwainedIcon({ size = 24 }: { size?: number }) {
  return (
    <Column aria-hidden inline="@center" style={{ width: size, height: size }}>
      <Label body lightest>
        -
      </Label>
    </Column>
  );
});

interface FaceProps {
  /** 1 to 5. */
  answer?: number;
  color: string;
  /** The name of the person, for screen readers. */
  name: string;
  size?: number;
}

/** One person's answer to a statement, as a face. */
export function AnswerFace({ answer, color, name, size = 24 }: FaceProps) {
  const t = useTranslation();
  const score = answer
    ? t('accessibility.score', { count: answer })
    : t('weekly-quiz.results_overall_waiting-for-answers');
  return (
    <Column accessible role="img" accessibilityLabel={`${name}: ${score}`}>
      <ImageIcon icon={answerToIcon(answer)} size={size} color={color} />
    </Column>
  );
}

interface Props {
  partnerAnswer?: number;
  partnerSatisfaction?: number;
  size?: number;
}

/** The partner's answer, a waiting avatar until it is there, or a dash without a partner. */
export const PartnerResponseIcon = memo(function PartnerResponseIcon({
  partnerAnswer,
  partnerSatisfaction,
  size = 24,
}: Props) {
  const { isTwained, partnerName } = useCurrentPairing();
  if (!isTwained) return <UntwainedIcon size={size} />;
  const answer = partnerSatisfaction || partnerAnswer;
  if (!answer) return <PartnerIcon partner waiting size={size} />;
  return <AnswerFace answer={answer} color={Colors.highlight} name={partnerName} size={size} />;
});
