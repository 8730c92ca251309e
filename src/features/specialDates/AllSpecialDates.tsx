import { Button, Column, Container, Footer, Gap, ScrollView, Toolbar } from '@/components';
import { useScreenNavigation } from '@/navigation/routes';

import { SpecialDates } from './SpecialDates';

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
        <Button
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
