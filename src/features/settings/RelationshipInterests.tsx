import { useState } from 'react';

import {
  Button,
  Column,
  Container,
  Footer,
  Gap,
  Label,
  LinkLabel,
  QueryView,
  ScrollView,
  SlideInBottom,
  Toolbar,
} from '@/components';
import { ProfileApi } from '@/core/api';
import { useApi } from '@/core/cache';
import { useTask } from '@/core/hooks';
import { useProfile } from '@/core/profile';
import { dataOf } from '@/core/requests';
import { haveSameItems, toggleItem } from '@/lib/utils';
import { useShowErrorAlert } from '@/navigation/alerts';
import { useScreenNavigation } from '@/navigation/routes';

import { InterestCarousel } from './InterestCarousel';

interface Props {
  /** For changing an earlier choice. Otherwise the screen asks for the first one. */
  settings?: boolean;
  onSkip?: () => void;
  /** Called after saving. Without it there is no button to save. */
  onComplete?: () => void;
}

export function RelationshipInterests({ settings = false, onSkip, onComplete }: Props) {
  const { data, error, loading, refresh, setInterests } = useInterests();
  const saved = settings ? (data?.interests ?? []) : [];
  const [changed, setChanged] = useState<string[]>();
  const chosen = changed ?? saved;
  const showErrorAlert = useShowErrorAlert();
  const { running, run } = useTask<'save'>();

  const toggle = (id: string) => setChanged(toggleItem(chosen, id));
  const save = () =>
    run('save', async () => {
      if (await setInterests(chosen)) onComplete?.();
      else showErrorAlert({ source: 'interests' });
    });

  return (
    <>
      <QueryView data={data} error={error} loading={loading} refresh={refresh} source="interests">
        {({ options }) => (
          <ScrollView>
            {onSkip ? (
              <LinkLabel
                callout
                tr="interests.skip_cta"
                onPress={onSkip}
                inline="as:flex-end m:20"
              />
            ) : null}
            {settings ? (
              <Gap height={20} />
            ) : (
              <Label
                largeTitle
                numberOfLines={2}
                tr="interests.title"
                accessibilityRole="header"
                inline="m:20"
              />
            )}
            <Label body colorLight tr="interests.subtitle" inline="mh:20 mb:30" />
            {Object.entries(options)
              .filter(([, interests]) => interests.length)
              .map(([title, interests]) => (
                <InterestCarousel
                  key={title}
                  title={title}
                  light={!settings}
                  interests={interests.map(interest => ({
                    ...interest,
                    selected: chosen.includes(interest.id),
                  }))}
                  onToggleSelect={toggle}
                />
              ))}
            <Footer extraMargin={70} />
          </ScrollView>
        )}
      </QueryView>
      {onComplete ? (
        <SlideInBottom visible={settings || chosen.length > 0}>
          <Column inline="mh:20">
            <Button
              tr={settings ? 'interests.settings_update_date' : 'interests.cta'}
              disabled={settings && (!data || haveSameItems(chosen, saved))}
              loading={running !== undefined}
              onPress={() => void save()}
            />
            <Gap bottom />
          </Column>
        </SlideInBottom>
      ) : null}
    </>
  );
}

export function AboutRelationshipInterests() {
  const { goBack } = useScreenNavigation();
  return (
    <Container fill>
      <Toolbar tr="interests.title" back={goBack} />
      <RelationshipInterests settings onComplete={goBack} />
    </Container>
  );
}

/** The available interests by group, and those that the user has chosen. */
function useInterests() {
  const { updateProfile } = useProfile();
  const { data, error, loading, refresh } = useApi('/profile/interests', () =>
    dataOf(ProfileApi.getInterests()),
  );
  return {
    data,
    error,
    loading,
    refresh,
    /** Resolves to whether the service accepted them. */
    async setInterests(interests: string[]) {
      const { error: refusal } = await ProfileApi.setInterests(interests);
      if (refusal) return false;
      void updateProfile({ interests });
      await refresh();
      return true;
    },
  };
}
