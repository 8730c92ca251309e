import { Column, ImageIcon, Label, Row } from '@/components';
import { useScreenFocused } from '@/components/system/useScreenFocused';
import { nextMidnight } from '@/core/dates';
import { useSecondsUntil } from '@/core/hooks';

const DAY_SECONDS = 86_400;

const toHoursMinutesAndSeconds = (seconds: number) => ({
  hours: Math.floor(seconds / 3600),
  minutes: Math.floor((seconds % 3600) / 60),
  seconds: seconds % 60,
});

/** Counts down to the next daily conversation, which arrives at midnight. */
export function DailyConversationTimer() {
  // Calculated each second, because travellers reach another time zone with the app open.
  const left = useSecondsUntil(nextMidnight(), undefined, useScreenFocused());

  return (
    <Column inline="mh:20 mv:10">
      <Row inline="mb:10 fw:wrap">
        <Row inline="fg:1 fs:1">
          <ImageIcon icon="watchIcon" />
          <Label callout tr="home.body_new_conversation" inline="fg:1 mh:8" />
        </Row>
        <Label
          caption1Bold
          numberOfLines={1}
          tr="home.new_conversation_countdown"
          trOptions={toHoursMinutesAndSeconds(left)}
          inline="fs:0 ml:auto"
        />
      </Row>
      <Row inline="h:4 br:2 ov:hidden" aria-hidden>
        <Column inline={`h:4 bg:@tertiaryColor w:${100 - (left * 100) / DAY_SECONDS}%`} />
        <Column inline="h:4 f:1 bg:@tertiaryColor o:0.3" />
      </Row>
    </Column>
  );
}
