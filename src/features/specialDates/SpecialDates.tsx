import { startOfToday } from 'date-fns/startOfToday';

import {
  ButtonWithIcon,
  Card,
  Column,
  Container,
  Footer,
  Gap,
  ImageIcon,
  Label,
  Row,
  ScrollView,
  Toolbar,
} from '@/components';
import { useSpecialDates, type ShownDate, type ShownDateType } from '@/content/specialDates';
import { distanceFromNow, getMonthAbbreviation } from '@/core/dates';
import { useShowActionSheet } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';
import { useModalManager } from '@/navigation/modals';
import { useScreenNavigation } from '@/navigation/routes';

import { FoldedCorner } from './FoldedCorner';
import { SpecialDateDeleteModal } from './SpecialDateDeleteModal';

/** The couple's next dates; all of them if there is no `limit`. */
export function SpecialDates({ limit }: { limit?: number }) {
  const { specialDates, getSpecialDateSetBy } = useSpecialDates();
  const { goToSetAnniversary, goToAddOtherSpecialDate, goToAddOtherBirthday } =
    useScreenNavigation();
  const { show } = useModalManager();

  const edit = ({ type, id }: ShownDate) => {
    if (type === 'togetherSince') goToSetAnniversary('us');
    else if (type === 'birthday') goToAddOtherBirthday('us', id);
    else goToAddOtherSpecialDate('us', id);
  };
  return specialDates
    .slice(0, limit || undefined)
    .map(date => (
      <SpecialDateCard
        key={date.id}
        specialDate={date}
        setBy={getSpecialDateSetBy(date)}
        onEdit={edit}
        onDelete={specialDate => show(<SpecialDateDeleteModal specialDate={specialDate} />)}
      />
    ));
}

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

function SpecialDateCard({ specialDate, setBy, onEdit, onDelete }: Props) {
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

const EMOJI: Record<string, string> = {
  togetherSince: '🌹',
  birthday: '🎂',
  otherSpecialDate: '🥳',
} satisfies Record<ShownDateType, string>;

/** Empty for a kind that this version doesn't know. */
export const mapSpecialDateEmoji = (type: string): string => EMOJI[type] ?? '';

export function AllSpecialDates() {
  const { goBack, goToAddSpecialDate } = useScreenNavigation();
  return (
    <Container fill>
      <Toolbar tr="us.your_special_dates_title" back={goBack} />
      <ScrollView contentContainerStyle={{ paddingTop: 20 }}>
        <SpecialDates />
        <Footer extraMargin={60} />
      </ScrollView>
      <Column inline="@bottom mh:20">
        <ButtonWithIcon
          icon="addIcon"
          noShadow
          tr="us.add_special_date_cta"
          onPress={() => goToAddSpecialDate('all_special_dates')}
        />
        <Gap bottom />
      </Column>
    </Container>
  );
}
