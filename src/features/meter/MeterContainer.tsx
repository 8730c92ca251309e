import type { ReactElement, ReactNode } from 'react';

import { Column, Row } from '@/components';
import { Colors, withAlpha } from '@/core/theme';
import { UserAvatar } from '@/features/shared';

import { MeterAlert, MeterHeart, type MeterStyle } from './MeterMarks';

const measures = {
  small: { frame: 28, avatar: 24, left: 12, track: 20, border: 2, tick: 2 },
  large: { frame: 44, avatar: 40, left: 35, track: 27, border: 4, tick: 4 },
};

export const personColor = (isUser: boolean) => (isUser ? Colors.primaryColor : Colors.highlight);

/** A highlight over the upper half of its parent. */
export const Gloss = () => (
  <Column
    inline="pos:absolute t:0 l:0 r:0 h:50%"
    style={{ backgroundColor: withAlpha(Colors.backgroundColor, 0.15) }}
  />
);

const ThermometerTick = ({ meterStyle = 'small' }: { meterStyle?: MeterStyle }) => (
  <Column inline={`w:10% brw:2 bc:@backgroundColor o:0.5 h:${meterStyle === 'small' ? 4 : 6}`} />
);

interface Props {
  showAlert: boolean;
  isUser: boolean;
  meterStyle?: MeterStyle;
  /** Drawn between the empty track and the bar. */
  MiddleLayer?: ReactElement;
  /** The bar, starting on the left. */
  children: ReactNode;
}

/** The frame of a meter: a track with tick marks and the avatar at the left end. */
export function MeterContainer({
  showAlert,
  isUser,
  meterStyle = 'small',
  MiddleLayer,
  children,
}: Props) {
  const { frame, avatar, left, track, border, tick } = measures[meterStyle];
  const end = { borderTopRightRadius: track / 2, borderBottomRightRadius: track / 2 };
  return (
    <Column inline="f:1 jc:center" style={{ height: frame }}>
      <Column inline="ov:hidden" style={[end, { marginLeft: left, height: track }]}>
        <Column inline="@fill bg:@lightGrey">
          <Gloss />
        </Column>
        {MiddleLayer}
        <Row inline="@fill m:1 ov:hidden br:20 bw:1 bc:@backgroundColor ai:stretch">{children}</Row>
        <Column inline="@fill bc:@backgroundColor" style={[end, { borderWidth: border }]} />
        <Row inline="pos:absolute l:0 r:0 ai:flex-start" style={{ top: tick }}>
          {Array.from({ length: 9 }, (_, index) => (
            <ThermometerTick key={index} />
          ))}
        </Row>
      </Column>
      <Column inline="pos:absolute l:0 t:0 br:24 bw:2 bc:@backgroundColor bg:@backgroundColor">
        <UserAvatar isUser={isUser} size={avatar} />
        <MeterHeart
          color={personColor(isUser)}
          meterStyle={meterStyle}
          inline="pos:absolute r:0 b:0"
        />
      </Column>
      {showAlert ? <MeterAlert border meterStyle={meterStyle} /> : null}
    </Column>
  );
}
