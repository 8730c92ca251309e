import { memo } from 'react';

import { Colors } from '@/core/theme';

import { ImageIcon } from '../icons/ImageIcon';
import { Column, Row } from '../layout/boxes';
import { FadeIn } from '../motion/FadeIn';
import { Label, type LabelProps } from '../text/Label';

interface InputLabelProps {
  visible?: boolean;
  error?: boolean;
  tr?: LabelProps['tr'];
}

/** The hint under a field; its line stays reserved, so that nothing moves when it appears. */
export const InputLabel = memo(function InputLabel({
  visible,
  error,
  tr = 'accounts.wrong_password_format',
}: InputLabelProps) {
  // Dark enough to be read on a pale page.
  const color = error ? 'fandango' : 'textColorLight';
  return (
    <Column inline="mnh:20 jc:flex-end" accessibilityLiveRegion="polite">
      <FadeIn visible={visible}>
        <Row>
          <ImageIcon icon="infoWhiteIcon" size={14} color={color} />
          <Label caption2 tr={tr} color={Colors[color]} inline="ml:4" />
        </Row>
      </FadeIn>
    </Column>
  );
});
