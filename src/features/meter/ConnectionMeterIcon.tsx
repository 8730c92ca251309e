import { Column, Row } from '@/components';
import { isLow } from '@/content/meter';
import { Colors } from '@/core/theme';

import { personColor } from './MeterContainer';
import { MeterAlert, MeterHeart } from './MeterMarks';

interface BarProps {
  score: number;
  low: boolean;
  isUser: boolean;
  larger: boolean;
}

function ConnectionMeterIconBar({ score, low, isUser, larger }: BarProps) {
  const height = larger ? 10 : 8;
  const color = personColor(isUser);
  return (
    <Row inline="as:stretch ai:stretch br:10 ov:hidden" style={{ height }}>
      <Column inline="w:5" />
      <Column inline="f:1 bw:2 br:10 ov:hidden bc:@backgroundColor bg:@lightGrey">
        <Column
          style={{
            height: '100%',
            width: `${score}%`,
            backgroundColor: low ? Colors.fandango : color,
          }}
        />
      </Column>
      <MeterHeart
        color={color}
        heartStyle={{ size: larger ? 8 : 6, padding: 2 }}
        inline="pos:absolute l:0 t:0"
      />
    </Row>
  );
}

interface Props {
  userValue: number;
  partnerValue: number;
  /** Shows a warning for low meters. */
  showAlert: boolean;
  larger?: boolean;
  size?: number;
}

/** A small icon that shows both meters. */
export function ConnectionMeterIcon(props: Props) {
  const { userValue, partnerValue, showAlert, larger = false, size } = props;
  const side = size || (larger ? 40 : 32);
  const isUserLow = showAlert && isLow(userValue);
  return (
    <Column inline="@center" style={{ width: side, height: side, gap: 2 }}>
      <ConnectionMeterIconBar isUser score={userValue} low={isUserLow} larger={larger} />
      <ConnectionMeterIconBar
        isUser={false}
        score={partnerValue}
        low={showAlert && isLow(partnerValue)}
        larger={larger}
      />
      {isUserLow ? <MeterAlert inline="t:-4 r:-4" /> : null}
    </Column>
  );
}
