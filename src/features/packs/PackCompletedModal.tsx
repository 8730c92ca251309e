import { useState } from 'react';

import { Button, Card, Column, FadeIn, Label, Lottie, Modal, ProgressBar } from '@/components';
import { progressOf, useQuestionPack } from '@/content/packs';
import { useGetIsGuidedPack } from '@/content/rules';
import { useOnce } from '@/core/hooks';
import { sharingLink } from '@/core/sharing';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';
import { PackImage, useShareText } from '@/features/shared';
import { runLater } from '@/lib/utils';
import { useCelebration } from '@/navigation/postActivity';
import packComplete from '@assets/animations/packComplete.json';
import type { QuestionPackRecord } from '@contract/content';

const CHECK_DELAY_MS = 1000;

function CheckAnimation() {
  const [isShown, setShown] = useState(false);
  useOnce(() => void runLater(() => setShown(true), CHECK_DELAY_MS));
  return (
    <FadeIn visible={isShown} inline="@abs">
      <Lottie once source={packComplete} inline="@abs" />
    </FadeIn>
  );
}

function CompletedText({ title }: { title: string }) {
  const t = useTranslation();
  // The title is a separate text with its own style, so split the sentence around it.
  const [before = '', after = ''] = t('packs.completed_subtitle', { title: '\n' }).split('\n');
  return (
    <Label body center inline="mt:8 mb:24">
      {before}
      <Label bodyBold>{title}</Label>
      {after}
    </Label>
  );
}

function useSuggestPack({ title }: QuestionPackRecord) {
  const t = useTranslation();
  const shareText = useShareText();
  return () => {
    const lines = [t('packs.share_body1'), title, sharingLink('question_pack')];
    const message = `${lines.join('\n')}\n`;
    return shareText({ message }, undefined, 'question pack completion');
  };
}

function PackCompleted({ pack, onDismiss }: { pack: QuestionPackRecord; onDismiss: () => void }) {
  const t = useTranslation();
  const { modal, close } = useCelebration(onDismiss);
  const isGuided = useGetIsGuidedPack()(pack);
  const suggest = useSuggestPack(pack);
  const { title, totalQuestions } = pack;

  return (
    <Modal {...modal} accessibilityLabel={t('packs.completed_title')}>
      <Card inline="p:20 ai:center">
        <Column inline="w:150 h:150 br:75 mb:16 @center bg:@primaryColorLight">
          <PackImage size={100} uri={(isGuided ? pack.guide : pack)?.image?.url} />
          <CheckAnimation />
        </Column>
        <Label
          caption2
          color={Colors.tertiaryColor}
          tr="packs.total_count"
          trOptions={{ completed: totalQuestions, total: totalQuestions }}
          inline="mb:8"
        />
        <ProgressBar width={152} progress={progressOf(pack.finishedQuestions, pack)} />
        <Label title1 center tr="packs.completed_title" inline="mt:16" />
        <CompletedText title={title} />
        <Button tr="packs.completed_cta" onPress={close} inline="as:stretch mb:10" />
        <Button dark tr="packs.completed_invite_cta" onPress={suggest} inline="as:stretch" />
      </Card>
    </Modal>
  );
}

interface Props {
  packId?: string;
  onDismiss: () => void;
}

/** Celebrates the last answer of a pack. */
export function PackCompletedModal({ packId = '', onDismiss }: Props) {
  const { questionPack } = useQuestionPack(packId);
  return questionPack ? <PackCompleted pack={questionPack} onDismiss={onDismiss} /> : null;
}
