import {
  ActionCard,
  ButtonWithIcon,
  Card,
  Column,
  ImageIcon,
  Label,
  Pressable,
  Row,
} from '@/components';
import { useSpecialDates } from '@/content/specialDates';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';
import { useScreenNavigation } from '@/navigation/routes';

import { FoldedCorner } from './FoldedCorner';
import { SpecialDates } from './SpecialDates';
import { TIME_UNITS, unitOf } from './timeUnits';

const SHOWN_DATES = 3;

interface SquareProps {
  unit: (typeof TIME_UNITS)[number];
  count: number;
  isHighlighted: boolean;
}

function TimeSquare({ unit, count, isHighlighted }: SquareProps) {
  return (
    <Column inline="f:1 mh:4 pv:12 br:4 bg:@primaryColorLight @center">
      <Label title1Bold color={isHighlighted ? Colors.primaryColor : Colors.dark}>
        {String(count)}
      </Label>
      <Label
        caption1
        color={isHighlighted ? Colors.primaryColor : Colors.textColorLightest}
        tr={unitOf(unit, count)}
      />
    </Column>
  );
}

export function TimeTogetherCard() {
  const t = useTranslation();
  const { timeTogether, isOurAnniversaryToday } = useSpecialDates();
  const { goToAnniversarySharing } = useScreenNavigation();
  return (
    <Card inline="mh:20 mb:20 p:16 ov:hidden">
      <Label bodyBold center tr="us.anniv_card_1_title" inline="mh:32 mb:12" />
      <Row>
        {TIME_UNITS.map(unit => (
          <TimeSquare
            key={unit}
            unit={unit}
            count={timeTogether[unit]}
            isHighlighted={isOurAnniversaryToday}
          />
        ))}
      </Row>
      <FoldedCorner size={20} />
      <Column inline="pos:absolute t:12 r:12">
        <ImageIcon
          icon="shareIcon"
          size={24}
          accessibilityLabel={t('sharing.share_generic_cta')}
          onPress={() => goToAnniversarySharing('us')}
        />
      </Column>
    </Card>
  );
}

export function SpecialDatesEmptyCard() {
  const { goToAddSpecialDate } = useScreenNavigation();
  return (
    <ActionCard
      icon="timeTogetherIcon"
      body="us.add_special_date_body"
      cta="us.add_special_date_cta"
      onAction={() => goToAddSpecialDate('us')}
    />
  );
}

/** The next three dates, with buttons to show all and to add one. */
export function YourSpecialDates() {
  const { specialDates } = useSpecialDates();
  const { goToAllSpecialDates, goToAddSpecialDate } = useScreenNavigation();
  const count = specialDates.length;
  return (
    <Column inline="mb:20">
      <Row inline="mh:20 mb:16 ai:center">
        <Label
          title2Bold
          tr="us.your_special_dates_title"
          accessibilityRole="header"
          inline="f:1"
        />
        {count > SHOWN_DATES ? (
          <Pressable onPress={() => goToAllSpecialDates()} hitSlop={12}>
            <Label
              callout
              color={Colors.primaryColor}
              tr="home.see_all_count"
              trOptions={{ count }}
            />
          </Pressable>
        ) : null}
      </Row>
      {count ? <SpecialDates limit={SHOWN_DATES} /> : <SpecialDatesEmptyCard />}
      {count ? (
        <ButtonWithIcon
          icon="addIcon"
          noShadow
          white
          tr="us.add_special_date_cta"
          inline="mh:20 bw:1 bc:@primaryColor"
          onPress={() => goToAddSpecialDate('your_special_dates')}
        />
      ) : null}
    </Column>
  );
}
