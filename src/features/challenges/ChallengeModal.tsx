import { useEffect, type ReactNode } from 'react';

import { Button, Card, Column, Label, Modal } from '@/components';
import type { TextKey, TextOptions } from '@/core/texts';
import { useCelebration } from '@/navigation/postActivity';

interface Props {
  /** Drawn above the texts, in a square of 150. */
  art: ReactNode;
  titleTr: TextKey;
  titleOptions: TextOptions;
  bodyTr: TextKey;
  bodyOptions?: TextOptions;
  cta: TextKey;
  onDismiss: () => void;
}

/** Shows a milestone in a challenge. */
export function ChallengeModal({
  art,
  titleTr,
  titleOptions,
  bodyTr,
  bodyOptions,
  cta,
  onDismiss,
}: Props) {
  const { modal, close } = useCelebration(onDismiss);
  return (
    <Modal {...modal}>
      <Card inline="pt:30 pb:20">
        <Column inline="as:center w:150 h:150 @center">{art}</Column>
        <Column inline="mh:30 mt:10 mb:30">
          <Label title1 center accessibilityRole="header" tr={titleTr} trOptions={titleOptions} />
          <Label body center colorLight tr={bodyTr} trOptions={bodyOptions} inline="mt:10" />
        </Column>
        <Button dark tr={cta} onPress={close} inline="mh:16" />
      </Card>
    </Modal>
  );
}

/** Tells the modal queue to continue, because there is nothing to show. */
export function NothingToShow({ onDismiss }: { onDismiss: () => void }) {
  useEffect(onDismiss, [onDismiss]);
  return null;
}
