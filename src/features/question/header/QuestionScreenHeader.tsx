import type { ReactElement } from 'react';

import { Column, Filler, ImageIcon, Label, Pressable } from '@/components';
import { useFeatures } from '@/core/toggles';
import { useModalManager } from '@/navigation/modals';
import type { ContentImage } from '@contract/content';

import { QUESTION_NAVIGATOR_HEIGHT } from '../QuestionNavigator';
import { DailyQuestionHeaderActions, type HeaderActions } from './DailyQuestionHeaderActions';
import { DailyQuestionHeaderBackground } from './DailyQuestionHeaderBackground';
import { EvidenceModal } from './EvidenceModal';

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
