import { useScrollToTop } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { ScrollView as PlatformScrollView } from 'react-native';

import {
  Column,
  Container,
  Filler,
  Footer,
  HeaderButton,
  ScrollView,
  Tabs,
  Toolbar,
} from '@/components';
import { useSettings } from '@/core/settings';
import { useTranslation } from '@/core/texts';
import { Colors, useAppDimensions, withAlpha } from '@/core/theme';
import { PhotoUpload } from '@/features/accounts';
import { TimeTogetherCard, YourSpecialDates } from '@/features/specialDates';
import { useParams, useScreenNavigation, useSetParams } from '@/navigation/routes';

import { ActivityTab } from './ActivityTab';
import { CompleteYourProfile } from './CompleteYourProfile';
import { ProfileBackground } from './ProfileBackground';
import { useUsTab } from './useUsTab';
import { OVERLAP, UsHeader } from './UsHeader';

const SUB_TABS = ['profile', 'activity'] as const;

/** The route has the selected part of the tab, so that links can choose it and a reload returns to it. */
function useSubTab() {
  const { tab } = useParams<'Us'>();
  const setParams = useSetParams<'Us'>();
  const select = (index: number) => setParams({ tab: SUB_TABS[index] });
  return [tab === 'activity' ? 1 : 0, select] as const;
}

function ProfileTab({ hasAnniversary }: { hasAnniversary: boolean }) {
  return (
    <>
      <CompleteYourProfile />
      {hasAnniversary ? <TimeTogetherCard /> : null}
      <YourSpecialDates />
      <Footer />
    </>
  );
}

/** The couple's own page. */
export function UsTab() {
  const t = useTranslation();
  const { goToSettings } = useScreenNavigation();
  const { usTabHeight } = useAppDimensions();
  const { settings, saveSettings } = useSettings();
  const { profile, ...activity } = useUsTab();
  const [selected, select] = useSubTab();
  const [rowOffset, setRowOffset] = useState(310);
  const scroll = useRef<PlatformScrollView>(null);
  useScrollToTop(scroll);

  const isNew = !settings.visitedUsTab;
  useEffect(() => {
    if (isNew) void saveSettings({ visitedUsTab: true });
  }, [isNew, saveSettings]);

  const subTabs = (
    <Tabs
      separator
      tabs={SUB_TABS.map(name => ({ name: t(`us.tab_${name}`) }))}
      selected={selected}
      onSelected={index => {
        if (index === selected) scroll.current?.scrollTo({ y: 0 });
        else select(index);
      }}
      inline="bg:@backgroundColor"
    />
  );
  const { coupleImg } = profile;

  return (
    <PhotoUpload>
      <Container fill>
        <ScrollView
          ref={scroll}
          header={<Toolbar tr="us.title" right={{ icon: 'settingsIcon', action: goToSettings }} />}
          imageHeader={{
            imageUri: coupleImg?.url,
            imageBlurHash: coupleImg?.blurHash,
            imageHeight: usTabHeight,
            children: (
              <Column
                inline="@fill"
                style={{
                  backgroundColor: coupleImg
                    ? withAlpha(Colors.dark, 0.2)
                    : Colors.primaryColorLight,
                }}
              />
            ),
          }}
          stickyHeader={subTabs}
          stickyHeaderOffset={rowOffset}
        >
          <Column inline="@top ov:hidden" style={{ height: usTabHeight }}>
            <ProfileBackground />
            <HeaderButton atop right dark icon="settingsIcon" onPress={goToSettings} />
          </Column>
          <UsHeader onHeight={height => setRowOffset(usTabHeight + height - OVERLAP)} />
          {subTabs}
          <Filler height={30} />
          {selected === 0 ? (
            <ProfileTab hasAnniversary={Boolean(profile.startedDatingDate)} />
          ) : (
            <ActivityTab {...activity} />
          )}
        </ScrollView>
      </Container>
    </PhotoUpload>
  );
}
