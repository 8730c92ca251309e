import { ImageIcon } from '../icons/ImageIcon';
import { Filler } from '../layout/Filler';
import { Row } from '../layout/Row';
import { Separator } from '../layout/Separator';
import { Label } from '../text/Label';
import type { LabelProps } from '../text/Label';

export interface BottomSheetHeaderProps {
  title?: LabelProps['tr'];
  onClose: () => void;
}

export const BottomSheetHeader = ({ title, onClose }: BottomSheetHeaderProps) => (
  <>
    <Row inline="pv:10 ph:16">
      <Filler width={24} />
      {title ? (
        <Label headline center accessibilityRole="header" tr={title} inline="f:1" />
      ) : (
        <Filler />
      )}
      <ImageIcon icon="closeIcon" onPress={onClose} />
    </Row>
    <Separator />
  </>
);
