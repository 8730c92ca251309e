import type { ReactElement, ReactNode } from 'react';

import { Column, Filler, ImageIcon, Label, Row, Separator } from '@/components';
import type { TextKey } from '@/core/texts';

interface Props {
  title: TextKey;
  onClose: () => void;
  /** Shown before the close icon. */
  Toolbar?: ReactElement;
  children: ReactNode;
}

/** The layout of the modals that the Today tab's buttons open. */
export const ModalBase = ({ title, onClose, Toolbar, children }: Props) => (
  <Column pointerEvents="auto" inline="br:4 ov:hidden bg:@backgroundColor">
    <Row inline="ph:20 pv:14">
      <Label title2 accessibilityRole="header" tr={title} inline="fs:1" />
      <Filler min={8} />
      {Toolbar}
      <ImageIcon
        icon="closeIcon"
        inline={Toolbar ? 'ml:16' : undefined}
        hitSlop={Toolbar ? 5 : undefined}
        onPress={onClose}
      />
    </Row>
    <Separator />
    {children}
  </Column>
);
