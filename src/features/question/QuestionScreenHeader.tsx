import { memo, type ReactElement } from 'react';

import {
  Button,
  Card,
  Column,
  Filler,
  Gradient,
  Image,
  ImageIcon,
  Label,
  Pressable,
} from '@/components';
import { useTrackOpen } from '@/core/analytics';
import { Colors, withAlpha } from '@/core/theme';
import { useFeatures } from '@/core/toggles';
import { useModalManager } from '@/navigation/modals';
import type { ContentColor, ContentImage } from '@contract/content';

import { DailyQuestionHeaderActions, type HeaderActions } from './DailyQuestionHeaderActions';
import { QUESTION_NAVIGATOR_HEIGHT } from './QuestionNavigator';

export interface QuestionHeaderProps extends HeaderActions {
  questionText: string;
  /** Buttons to the other questions of the pack, at the bottom of the header. */
  QuestionNavigator?: ReactElement;
}

interface Props extends QuestionHeaderProps {
  image?: ContentImage;
  evidence?: string;
}

export function QuestionScreenHeader(props: Props) {
  const { questionText, image, evidence, QuestionNavigator, ...actions } = props;
  const { show } = useModalManager();
  const { hasBookmarks } = useFeatures();
  const showEvidence = evidence ? () => show(<EvidenceModal evidence={evidence} />) : undefined;
  return (
    <Column pointerEvents="box-none" inline="fg:1">
      <DailyQuestionHeaderBackground image={image} />
      <Column pointerEvents="box-none" inline="fg:1 pt:10 ph:20 pb:16">
        <DailyQuestionHeaderActions {...actions} onEvidencePress={showEvidence} />
        <Column pointerEvents="none">
          <Label title2Bold white accessibilityRole="header">
            {questionText.trim()}
          </Label>
        </Column>
        {hasBookmarks && showEvidence ? <EvidenceCta onPress={showEvidence} /> : null}
        {QuestionNavigator ? <Filler height={QUESTION_NAVIGATOR_HEIGHT} /> : null}
      </Column>
      {QuestionNavigator ? (
        <Column pointerEvents="box-none" inline="@bottom">
          {QuestionNavigator}
        </Column>
      ) : null}
    </Column>
  );
}

const EvidenceCta = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    testID="evidence_dropdown_cta"
    onPress={onPress}
    inline="fd:row ai:center jc:space-between mt:16 pv:10 ph:14 br:4 bg:@light/20"
  >
    <Label caption1Bold white tr="daily-question.evidence" />
    <ImageIcon icon="addIcon" rotate={270} size={20} light />
  </Pressable>
);

const shade = [withAlpha(Colors.dark, 0.7), withAlpha(Colors.dark, 0.725)] as const;

interface BackgroundProps {
  image?: ContentImage;
  /** Used if there is no picture. */
  color?: ContentColor;
}

/** Fills the header around it. White texts stay readable on any picture. */
export const DailyQuestionHeaderBackground = memo(function DailyQuestionHeaderBackground({
  image,
  color,
}: BackgroundProps) {
  return (
    <Column pointerEvents="none" aria-hidden inline="@abs ov:hidden bg:@dark">
      {image ? (
        <Image image={image} placeholder={false} inline="w:100% ar:0.8">
          <Gradient overlay colors={shade} />
        </Image>
      ) : (
        <Column style={{ flex: 1, backgroundColor: color?.hex }} />
      )}
    </Column>
  );
});

/** The research behind a question. */
export const EvidenceModal = memo(function EvidenceModal({ evidence }: { evidence: string }) {
  const { hide } = useModalManager();
  useTrackOpen('research_viewed');
  return (
    <Card inline="p:20">
      <Label title2Bold center tr="daily-question.evidence_modal_title" />
      <Label body center inline="mv:20">
        {evidence}
      </Label>
      <Button dark tr="daily-question.evidence_modal_cta" onPress={hide} />
    </Card>
  );
});
