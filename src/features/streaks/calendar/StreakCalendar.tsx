import { useState } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';

import { Column, Filler, ImageIcon, Label, Pressable, Row } from '@/components';
import { DateFormat, nowDate, useDateFormat } from '@/core/dates';
import { useCurrentDay } from '@/core/hooks';
import { useCurrentPairing } from '@/core/profile';
import { useAppSelector } from '@/core/store';
import { useTranslation } from '@/core/texts';
import { Colors, withAlpha } from '@/core/theme';
import { UserAvatar } from '@/features/shared';
import type { SupportedLanguages } from '@contract/profile';

import { CalendarDay } from './CalendarDay';
import { barsOf, pageBounds, weekdaysOf, weeksOf, type CalendarData } from './calendarRules';

interface LegendProps {
  isUser?: boolean;
  isShown: boolean;
  toggle: () => void;
}

/** Shows or hides the row of one partner. */
function LegendPill({ isUser = false, isShown, toggle }: LegendProps) {
  const name = useAppSelector(({ profile }) => (isUser ? profile.name : profile.partnerName));
  const [strong, soft] = isUser
    ? [Colors.primaryColor, Colors.primaryColorLight]
    : [Colors.highlight, Colors.lightHighlight];
  return (
    <Pressable
      accessibilityRole="switch"
      accessibilityLabel={name}
      aria-checked={isShown}
      onPress={toggle}
    >
      <Row inline="mnh:32 br:16 ph:3" style={{ backgroundColor: isShown ? strong : soft }}>
        <Row
          inline={`br:14 bw:1 o:${isShown ? 1 : 0.4}`}
          style={{ borderColor: withAlpha(Colors.backgroundColor, 0.6) }}
        >
          <UserAvatar isUser={isUser} size={26} />
        </Row>
        {name ? (
          <Label
            calloutSmall
            numberOfLines={1}
            color={isShown ? Colors.light : strong}
            inline="mh:8 mxw:110"
          >
            {name}
          </Label>
        ) : null}
      </Row>
    </Pressable>
  );
}

const SWIPE = 40;

/** The visible month, with functions to change it. */
function useMonth(data: CalendarData) {
  const today = useCurrentDay();
  const [month, setMonth] = useState(nowDate);
  const { canGoBack, canGoForward } = pageBounds(data, month, today);
  const turnBy = (months: number) =>
    setMonth(shown => new Date(shown.getFullYear(), shown.getMonth() + months, 1));
  const back = () => void (canGoBack && turnBy(-1));
  const forward = () => void (canGoForward && turnBy(1));
  return { today, month, canGoBack, canGoForward, back, forward };
}

interface HeaderProps extends Omit<ReturnType<typeof useMonth>, 'today'> {
  weekdays: string[];
}

function MonthHeader({ month, canGoBack, canGoForward, back, forward, weekdays }: HeaderProps) {
  const t = useTranslation();
  const format = useDateFormat();
  const arrow = { icon: 'caretIcon', color: Colors.textColorLightest } as const;
  return (
    <>
      <Row inline="h:44 mt:20 mb:10 ph:20 br:30 bw:1 bc:@line jc:space-between">
        <ImageIcon
          {...arrow}
          accessibilityLabel={t('accessibility.back')}
          disabled={!canGoBack}
          onPress={back}
        />
        <Label callout dark accessibilityRole="header" aria-live="polite">
          {format(DateFormat.MonthShortYearFormat, month)}
        </Label>
        <ImageIcon
          {...arrow}
          rotate={180}
          accessibilityLabel={t('accessibility.next')}
          disabled={!canGoForward}
          onPress={forward}
        />
      </Row>
      <Row inline="mb:10">
        {weekdays.map(name => (
          <Label key={name} caption2 center color={Colors.textColorLightest} inline="f:1">
            {name}
          </Label>
        ))}
      </Row>
    </>
  );
}

interface Props {
  data: CalendarData;
  locale: SupportedLanguages;
}

/** On which days the user and the partner were active. */
export function StreakCalendar({ data, locale }: Props) {
  const { isTwained, name, partnerName } = useCurrentPairing();
  const { today, ...page } = useMonth(data);
  const [showUser, setShowUser] = useState(true);
  const [showPartner, setShowPartner] = useState(isTwained);

  const turn = (distance: number) => (distance > 0 ? page.back() : page.forward());
  const swipe = Gesture.Pan()
    .activeOffsetX([-SWIPE / 2, SWIPE / 2])
    .failOffsetY([-SWIPE / 2, SWIPE / 2])
    .onEnd(({ translationX }) => {
      if (Math.abs(translationX) > SWIPE) scheduleOnRN(turn, translationX);
    });
  const nameActive = (date: string, day: number) => {
    const { user, partner } = data[date] ?? {};
    return [day, user?.marked && name, partner?.marked && partnerName].filter(Boolean).join(', ');
  };

  return (
    <>
      <Filler />
      <GestureDetector gesture={swipe} touchAction="pan-y">
        <Column inline="mh:20">
          <MonthHeader {...page} weekdays={weekdaysOf(locale)} />
          {weeksOf(page.month, locale).map(week => (
            <Row key={week[0]?.date} inline="ai:stretch">
              {week.map((date, weekday) => (
                <CalendarDay
                  key={date.date}
                  {...date}
                  isToday={date.date === today}
                  bars={barsOf(data[date.date], weekday, { showUser, showPartner })}
                  accessibilityLabel={nameActive(date.date, date.day)}
                />
              ))}
            </Row>
          ))}
        </Column>
      </GestureDetector>
      <Row inline="jc:center mt:20" style={{ gap: 10 }}>
        <LegendPill isUser isShown={showUser} toggle={() => setShowUser(!showUser)} />
        {isTwained ? (
          <LegendPill isShown={showPartner} toggle={() => setShowPartner(!showPartner)} />
        ) : null}
      </Row>
      <Filler />
    </>
  );
}
