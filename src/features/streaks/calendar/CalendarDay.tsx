import { StyleSheet, View } from 'react-native';

import { Column, Label } from '@/components';
import { Path, Svg } from '@/components/svg';
import { Colors } from '@/core/theme';

import type { CalendarDate, DayBar } from './calendarRules';

/** Marks the start or the end of a streak. */
const MarkerIcon = ({ start, size = 10 }: { start: boolean; size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 16 16">
    <Path
      d="M8 1.5A6.5 6.5 0 1 0 8 14.5C10.6 14.5 12.4 12 15 8 12.4 4 10.6 1.5 8 1.5Z"
      fill={Colors.dark}
      stroke={Colors.light}
      strokeOpacity={0.3}
      transform={start ? undefined : 'matrix(-1 0 0 1 16 0)'}
    />
  </Svg>
);

const looks = {
  user: { track: Colors.primaryColorLight, bar: Colors.primaryColor },
  partner: { track: Colors.lightHighlight, bar: Colors.highlight },
};

/** One day in a partner's row. Consecutive days form a continuous bar. */
function DayMarker({ user, single, marked, start, end, leftEdge, rightEdge }: DayBar) {
  const { track, bar } = user ? looks.user : looks.partner;
  const height = single ? 16 : 10;
  const left = start || leftEdge ? height / 2 : 0;
  const right = end || rightEdge ? height / 2 : 0;
  return (
    <View style={{ height, backgroundColor: track }}>
      {marked ? (
        <View
          style={[
            styles.bar,
            { backgroundColor: bar },
            { borderTopLeftRadius: left, borderBottomLeftRadius: left },
            { borderTopRightRadius: right, borderBottomRightRadius: right },
          ]}
        >
          {start ? <MarkerIcon start size={height} /> : <View />}
          {end ? <MarkerIcon start={false} size={height} /> : null}
        </View>
      ) : null}
    </View>
  );
}

interface Props extends CalendarDate {
  isToday: boolean;
  bars: DayBar[];
  accessibilityLabel?: string;
}

export const CalendarDay = ({ day, isInMonth, isToday, bars, accessibilityLabel }: Props) => (
  <Column
    accessible
    role="img"
    accessibilityLabel={accessibilityLabel}
    inline="f:1 ar:1 mnh:48 brw:1 bbw:1 bc:@line"
  >
    <Column inline={['as:center mt:4 ph:4 br:9 mnw:18', isToday && 'bg:@tertiaryDark']}>
      <Label
        caption2Semibold
        center
        color={isToday ? Colors.light : isInMonth ? Colors.dark : Colors.textColorLightest}
      >
        {day}
      </Label>
    </Column>
    <Column style={styles.bars}>
      {bars.map(bar => (
        <DayMarker key={String(bar.user)} {...bar} />
      ))}
    </Column>
  </Column>
);

const styles = StyleSheet.create({
  // Covers the border to the next day, so that the bar has no gaps.
  bars: { flex: 1, justifyContent: 'center', gap: 4, marginRight: -1 },
  bar: { flex: 1, flexDirection: 'row', justifyContent: 'space-between' },
});
