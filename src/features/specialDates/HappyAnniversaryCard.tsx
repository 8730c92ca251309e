import { Card, Column, CTA, Image, ImageIcon, Label, Row } from '@/components';
import { SharingImageSources } from '@/components/pictures';
import { useSpecialDates } from '@/content/specialDates';
import { Colors } from '@/core/theme';
import { useScreenNavigation } from '@/navigation/routes';

import { FoldedCorner } from './FoldedCorner';

/** Shown at the top of the Today feed on the couple's anniversary. */
export function HappyAnniversaryCard() {
  const { years } = useSpecialDates().timeTogether;
  const { goToAnniversarySharing } = useScreenNavigation();
  const isFirst = years === 1;
  return (
    <Card inline="mh:20 mt:10 mb:20 p:16 bg:@primaryColorLight">
      <Image source={SharingImageSources.CONFETTI} placeholder={false} inline="@fill br:4 o:0.5" />
      <Row inline="ai:flex-start">
        <Column inline="w:64 h:64 br:4 ov:hidden bg:@primaryColor @center">
          <Label title1Bold white>
            {String(years)}
          </Label>
          <Label caption1 white tr={isFirst ? 'misc.year' : 'misc.years'} />
          <FoldedCorner size={15} backgroundColor={Colors.primaryColorLight} />
        </Column>
        <Column inline="f:1 ml:16">
          <Label bodyBold tr="anniversary.happy_anniversary" accessibilityRole="header" />
          <Label
            callout
            tr={
              isFirst
                ? 'anniversary.congratulations_singular'
                : 'anniversary.congratulations_plural'
            }
            trOptions={{ years }}
            inline="mt:4 mb:12"
          />
          <CTA
            icon={<ImageIcon icon="shareIcon" color="primaryColor" inline="mr:6" />}
            tr="sharing.share_generic_cta"
            onPress={() => goToAnniversarySharing('today')}
          />
        </Column>
      </Row>
    </Card>
  );
}
