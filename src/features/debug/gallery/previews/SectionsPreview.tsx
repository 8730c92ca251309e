import { useState } from 'react';

import { Label, RefreshControl, SectionList, Separator } from '@/components';

const sections = ['First', 'Second', 'Third'].map(title => ({
  title,
  data: Array.from({ length: 8 }, (_, index) => `${title} section, row ${index + 1}`),
}));

/** A sectioned list that can be pulled down, where there is a finger to pull it. */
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
