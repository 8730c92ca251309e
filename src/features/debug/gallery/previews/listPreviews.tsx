import { useState } from 'react';

import {
  Column,
  Label,
  List,
  ListSystemTableRow,
  Loading,
  PulseIndicator,
  Row,
  RefreshControl,
  SectionList,
  Separator,
} from '@/components';
import { Colors } from '@/core/theme';

import { showClicked, Specimen } from './Specimen';

const rows = Array.from({ length: 5000 }, (_, index) => `Row ${index + 1}`);

const Top = () => (
  <Column inline="pt:20">
    <Specimen name="Loading, PulseIndicator" inline="h:120">
      <Row inline="f:1 ai:stretch">
        <Loading inline="f:1" />
        <Loading reverted inline="f:1" />
        <Column inline="f:1 @center">
          <PulseIndicator size={80} color={Colors.highlight} />
        </Column>
      </Row>
    </Specimen>
    <Specimen name="ListSystemTableRow">
      <ListSystemTableRow>
        <ListSystemTableRow.Title tr="settings.language" />
        <ListSystemTableRow.Icon icon="arrowIconSmall" />
        <ListSystemTableRow.Caption tr="sharing.share_answers_cta" />
      </ListSystemTableRow>
      <ListSystemTableRow>
        <ListSystemTableRow.Title tr="settings.language" />
        <ListSystemTableRow.Toggle value onChange={showClicked} />
      </ListSystemTableRow>
    </Specimen>
    <Specimen name="List of 5,000 rows">{null}</Specimen>
  </Column>
);

/** The list scrolls the whole page, as in the app, and draws only the rows near the window. */
export const ListsPreview = () => (
  <List
    data={rows}
    keyExtractor={row => row}
    ListHeaderComponent={Top}
    renderItem={({ item }) => (
      <Column inline="ph:20 pv:14 bbw:1 bbc:@line">
        <Label body>{item}</Label>
      </Column>
    )}
  />
);

const sections = ['First', 'Second', 'Third'].map(title => ({
  title,
  data: Array.from({ length: 8 }, (_, index) => `${title} section, row ${index + 1}`),
}));

/** A list with sections and pull-to-refresh, which needs a touch screen. */
export function SectionsPreview() {
  const [isRefreshing, setRefreshing] = useState(false);
  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => setRefreshing(false), 1000);
  };
  return (
    <SectionList
      inline="p:20"
      sections={sections}
      keyExtractor={row => row}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
      renderSectionHeader={({ section }) => (
        <Label headline inline="pv:10 bg:@backgroundColor">
          {section.title}
        </Label>
      )}
      renderItem={({ item }) => (
        <Label body inline="pv:10">
          {item}
        </Label>
      )}
      ItemSeparatorComponent={Separator}
    />
  );
}
