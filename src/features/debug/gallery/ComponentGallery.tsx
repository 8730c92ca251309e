import { useState } from 'react';

import { Column, Container, Gap, ScrollView, SegmentedControl, Toolbar } from '@/components';
import { Colors } from '@/core/theme';
import { useScreenNavigation } from '@/navigation/routes';

import { pageNames, renderPage } from './pages';
import { useNextLanguage } from './useNextLanguage';

/** Where the theme and the kit are looked at while they grow. */
export function ComponentGallery() {
  const { goBack } = useScreenNavigation();
  const [page, setPage] = useState(0);
  const showNextLanguage = useNextLanguage();

  return (
    <Container fill modal>
      <Toolbar
        title="Component Gallery"
        back={goBack}
        right={{ icon: 'languageIcon', action: showNextLanguage }}
      />
      <Column>
        <ScrollView horizontal inline="p:10">
          <SegmentedControl
            values={pageNames}
            selectedIndex={page}
            onChange={setPage}
            backgroundColor={Colors.lightGrey}
            style={{ width: pageNames.length * 96 }}
          />
        </ScrollView>
      </Column>
      {renderPage(page)}
      <Gap bottom />
    </Container>
  );
}
