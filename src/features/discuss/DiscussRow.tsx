import { isSameDay } from 'date-fns/isSameDay';
import type { ReactElement } from 'react';

import { Column, ImageIcon, Label, Pressable, Row } from '@/components';
import type { IconName } from '@/components';
import { nowDate, useDateFormat } from '@/core/dates';
import { useCurrentDay } from '@/core/hooks';
import { useCurrentPairing } from '@/core/profile';
import { useTranslation } from '@/core/texts';
import { Colors, useAppDimensions } from '@/core/theme';

import type { Subtitle, TurnStatus } from './turnStatus';

interface Props {
  status?: TurnStatus;
  picture: ReactElement;
  title: string;
  titleIcon?: IconName;
  subtitle?: Subtitle;
  subtitleIcon?: IconName;
  /** Time of the last message, in ISO 8601. */
  time?: string;
  /** `mark` is shown beside the time, `people` below it. */
  mark?: ReactElement;
  people?: ReactElement;
  onPress: () => void;
}

/** The layout of all rows in the list, including the pinned one. */
export function DiscussRow(props: Props) {
  const { status, picture, title, titleIcon, subtitle, subtitleIcon, time, mark, people } = props;
  const { discussItemHeight } = useAppDimensions();
  return (
    <Pressable
      onPress={props.onPress}
      inline="ph:20 pt:4 ov:hidden bbw:1 bbc:@borderColor"
      style={{ height: discussItemHeight }}
    >
      <TurnStatusPill status={status} />
      <Row top inline="mt:6">
        {picture}
        <Column inline="f:1 mh:12">
          <Row top>
            <Label bodyBold numberOfLines={2}>
              {title}
            </Label>
            {titleIcon ? (
              <ImageIcon icon={titleIcon} size={16} color="disabled" inline="ml:6 mt:3" />
            ) : null}
          </Row>
          <Row inline="mt:4">
            {subtitleIcon ? (
              <ImageIcon icon={subtitleIcon} size={16} color="textColorLightest" inline="mr:4" />
            ) : null}
            {subtitle ? <SubtitleLabel {...subtitle} /> : null}
          </Row>
        </Column>
        <Column inline="ai:flex-end jc:space-between h:68">
          <Row>
            {time ? <TimeLabel time={time} /> : null}
            {mark}
          </Row>
          {people}
        </Column>
      </Row>
    </Pressable>
  );
}

function TimeLabel({ time }: { time: string }) {
  const formatDate = useDateFormat();
  // Rerenders on a new day, since yesterday's messages show a date and not only the time.
  useCurrentDay();
  return (
    <Label tabBar lightest>
      {formatDate(isSameDay(time, nowDate()) ? 'HH:mm' : 'dd MMM', new Date(time))}
    </Label>
  );
}

function SubtitleLabel({ tr, message }: Subtitle) {
  const t = useTranslation();
  const { partnerName } = useCurrentPairing();
  const texts = {
    text: message?.text,
    photo: t('discuss.preview_photo'),
    deleted: t('stream.message_deleted'),
  };
  return (
    <Label
      caption1
      lightest
      numberOfLines={1}
      tr={tr}
      trOptions={{ partnerName, message: message && texts[message.kind] }}
    />
  );
}

/** Takes up its space even when it is empty, so that all rows have the same height. */
function TurnStatusPill({ status }: { status?: TurnStatus }) {
  const count = status?.count ?? 0;
  return (
    <Row inline="h:20 jc:flex-end">
      {status ? (
        <Row inline="h:20 ph:8 br:4 bg:@primaryColorLight">
          {count ? (
            <Column inline="@center h:14 mnw:14 br:7 ph:3 mr:4 bg:@fandango">
              <Label caption2Semibold white>
                {count > 99 ? '99+' : `${count}`}
              </Label>
            </Column>
          ) : null}
          <Label caption2Semibold color={Colors.primaryColor} tr={status.tr} />
        </Row>
      ) : null}
    </Row>
  );
}
