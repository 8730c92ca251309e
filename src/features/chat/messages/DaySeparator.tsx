import { isToday } from 'date-fns/isToday';
import { isYesterday } from 'date-fns/isYesterday';

import { Column, Label } from '@/components';
import { useFormatDayMonth } from '@/core/dates';
import { useTranslation } from '@/core/texts';

/** Stands above the first message of a day, as days go where the reader is. */
export function DaySeparator({ date }: { date: Date }) {
  const t = useTranslation();
  const formatDayMonth = useFormatDayMonth();
  return (
    <Column inline="as:center fs:1 mb:16 ph:6 br:4 bw:1 bc:@lightGrey bg:@backgroundColor">
      <Label caption2Semibold>
        {isToday(date)
          ? t('chat.date_today')
          : isYesterday(date)
            ? t('chat.date_yesterday')
            : formatDayMonth(date)}
      </Label>
    </Column>
  );
}
