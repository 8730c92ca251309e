import { memo } from 'react';
import type { ViewProps } from 'react-native';

import { Column, Gap, ImageIcon, Label, Row } from '@/components';
import { useShowActionSheet } from '@/core/hooks';
import { useCurrentPairing } from '@/core/profile';
import { useTranslation } from '@/core/texts';
import { Colors, withAlpha } from '@/core/theme';
import type { ExerciseRecord, ExerciseStatus } from '@contract/content';

import { ExerciseOption } from './ExerciseOption';
import { statusLine } from './exerciseTexts';
import { MarkedAvatars } from './MarkedAvatars';

interface Props extends ViewProps {
  exercise: ExerciseRecord;
  /** Id of an option. */
  selectedAnswer?: string;
  onSetSelectedAnswer: (optionId: string) => void;
  isEditing: boolean;
  onEditPress: () => void;
}

function StatusLine({ status }: { status: ExerciseStatus }) {
  const { partnerName } = useCurrentPairing();
  const line = statusLine(status);
  return line ? (
    <Row inline="p:16 btw:1 btc:@lightGrey">
      <Label caption1 tr={line.tr} trOptions={{ partnerName }} inline="f:1 mr:12" />
      <MarkedAvatars {...line.avatars} size={30} />
    </Row>
  ) : null;
}

function EditMenu({ onEdit }: { onEdit: () => void }) {
  const t = useTranslation();
  const showActionSheet = useShowActionSheet();
  const open = () => showActionSheet({ options: [{ title: t('misc.edit'), onPress: onEdit }] });
  return <ImageIcon icon="overflowMenuIcon" color="disabled" onPress={open} inline="ml:10" />;
}

/** The question that both answer after reading an exercise. */
export const PartnerExercise = memo(function PartnerExercise({
  exercise: { partnerExercise, status, author },
  selectedAnswer,
  onSetSelectedAnswer,
  isEditing,
  onEditPress,
  ...view
}: Props) {
  if (!partnerExercise) return null;
  const { user, partner } = status ?? {};
  const isLocked = Boolean(user?.answer) && !isEditing;
  const color = author?.color?.hex ?? Colors.primaryColor;
  const tint = withAlpha(color, 0.25);
  return (
    <Column {...view} inline="mh:20 mt:40">
      <Row inline="mb:16">
        <ImageIcon icon="weightIcon" />
        <Label title2 accessibilityRole="header" tr="tips.partner_exercise_title" inline="ml:10" />
      </Row>
      <Column inline="p:16 br:4" style={{ backgroundColor: tint }}>
        <Column inline="bg:@backgroundColor btw:4" style={{ borderTopColor: color }}>
          <Row top inline="p:16">
            <Label bodyBold inline="f:1">
              {partnerExercise.prompt}
            </Label>
            {isLocked ? <EditMenu onEdit={onEditPress} /> : null}
          </Row>
          {isEditing || !status ? null : <StatusLine status={status} />}
        </Column>
        <Column role="radiogroup" aria-label={partnerExercise.prompt} inline="mt:8">
          {partnerExercise.options.map(({ id, text }) => (
            <ExerciseOption
              key={id}
              text={text}
              isLocked={isLocked}
              hasSelection={Boolean(selectedAnswer)}
              isSelected={id === selectedAnswer}
              isPartners={id === partner?.answer}
              isUserEdited={user?.answerEdited}
              isPartnerEdited={partner?.answerEdited}
              onPress={() => onSetSelectedAnswer(id)}
            />
          ))}
        </Column>
      </Column>
      {user?.answer ? null : <Gap bottom inline="mt:20" />}
    </Column>
  );
});
