import { startOfToday } from 'date-fns/startOfToday';

import { Card, Column, ImageIcon, Label, Row } from '@/components';
import type { ShownDate } from '@/content/specialDates';
import { distanceFromNow, getMonthAbbreviation } from '@/core/dates';
import { useShowActionSheet } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';

import { mapSpecialDateEmoji } from './emoji';
import { FoldedCorner } from './FoldedCorner';

interface Props {
  specialDate: ShownDate;
  /** The name of the partner who has set the date. */
  setBy: string;
  onEdit: (date: ShownDate) => void;
  onDelete: (date: ShownDate) => void;
}

function DateSquare({ next, isToday, isSoon }: ShownDate) {
  const color = isToday ? Colors.backgroundColor : Colors.primaryColor;
  return (
    <Column>
      <Column
        inline="w:56 h:56 br:4 ov:hidden @center"
        style={{ backgroundColor: isToday ? Colors.tertiaryColor : Colors.primaryColorLight }}
      >
        <Label title2Bold color={color}>
          {String(next.getUTCDate())}
        </Label>
        <Label caption1 color={color}>
          {getMonthAbbreviation(next)}
        </Label>
        <FoldedCorner size={15} />
      </Column>
      {isSoon ? (
        <Column inline="pos:absolute t:-8 r:-8">
          <ImageIcon icon="watchIcon" size={20} color="fandango" />
        </Column>
      ) : null}
    </Column>
  );
}

export function SpecialDateCard({ specialDate, setBy, onEdit, onDelete }: Props) {
  const t = useTranslation();
  const showActionSheet = useShowActionSheet();
  const { type, title, next, isToday, isSoon } = specialDate;
  const prefix = type === 'birthday' ? t('us.special_date_birthday_prefix') : undefined;

  const showMenu = () =>
    showActionSheet({
      options: [
        { title: t('us.special_date_edit'), onPress: () => onEdit(specialDate) },
        {
          title: t('us.special_date_delete'),
          destructive: true,
          onPress: () => onDelete(specialDate),
        },
      ],
    });
  const distanceColor = isToday
    ? Colors.tertiaryColor
    : isSoon
      ? Colors.fandango
      : Colors.textColorLight;

  return (
    <Card inline="mh:20 mb:16 p:16">
      <Row inline="ai:flex-start">
        <DateSquare {...specialDate} />
        <Column inline="f:1 ml:16 mr:32">
          <Label bodyBold numberOfLines={2}>
            {[mapSpecialDateEmoji(type), prefix, title].filter(Boolean).join(' ')}
          </Label>
          <Label callout bold={isToday || isSoon} color={distanceColor} inline="mt:4">
            {isToday ? t('dates.today') : distanceFromNow(next, startOfToday())}
          </Label>
        </Column>
      </Row>
      <Label
        caption1
        colorLight
        inline="as:flex-end mt:8"
        tr="us.anniv_set_by"
        trOptions={{ name: setBy }}
      />
      <Column inline="pos:absolute t:12 r:12">
        <ImageIcon icon="overflowMenuIcon" onPress={showMenu} />
      </Column>
    </Card>
  );
}
