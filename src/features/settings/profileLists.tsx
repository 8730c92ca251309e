import { useState } from 'react';

import {
  Column,
  Container,
  Footer,
  Gap,
  QueryView,
  ScrollView,
  SlideInBottom,
  Toolbar,
  Button,
} from '@/components';
import { ProfileApi } from '@/core/api';
import { useApi } from '@/core/cache';
import { useProfile } from '@/core/profile';
import { dataOf } from '@/core/requests';
import { useTranslation, type TextKey } from '@/core/texts';
import { OnboardingOptionCard } from '@/features/shared/onboardingKit';
import { haveSameItems, toggleItem } from '@/lib/utils';
import { useAlert } from '@/navigation/alerts';
import { useScreenNavigation } from '@/navigation/routes';
import type { ProfileOption } from '@contract/profile';
import type { OnboardingData } from '@contract/profileRequests';

interface Props {
  field: 'topics' | 'situations';
  list: 'contentTopics' | 'situationOptions';
  cacheKey: string;
  titleTr: TextKey;
}

/** The fields of an option that the profile stores. */
const toProfileOption = ({ id, name, trackingName }: ProfileOption): ProfileOption => ({
  id,
  name,
  trackingName,
});

/** Changes a list that the user chose in the onboarding. */
function ProfileListEditor({ field, list, cacheKey, titleTr }: Props) {
  const t = useTranslation();
  const alert = useAlert();
  const { goBack } = useScreenNavigation();
  const { profile, updateProfile } = useProfile();
  const { data, error, loading, refresh } = useApi<OnboardingData[typeof list]>(cacheKey, () =>
    dataOf(ProfileApi.onboarding(), answer => answer[list]),
  );
  const saved = profile[field] ?? [];
  const savedIds = saved.map(({ id }) => id);
  const [chosen, setChosen] = useState(savedIds);
  const toggle = (id: string) => setChosen(ids => toggleItem(ids, id));

  const save = async () => {
    // The profile may contain options that the service no longer offers.
    const known = [...(data ?? []), ...saved];
    const options = chosen.flatMap(id => known.find(option => option.id === id) ?? []);
    const isSaved = await updateProfile({ [field]: options.map(toProfileOption) }, true);
    if (isSaved) alert.info(t('settings.profile_updated'));
    else alert.error(t('misc.error_page_load_title'));
    goBack();
  };

  return (
    <Container fill>
      <Toolbar tr={titleTr} back={goBack} />
      <QueryView
        data={data}
        error={error}
        loading={loading}
        refresh={refresh}
        source={`about_your_${field}`}
      >
        {options => (
          <ScrollView contentContainerStyle={{ paddingVertical: 20 }}>
            {options.map(option => (
              <OnboardingOptionCard
                key={option.id}
                reverse
                {...option}
                selected={chosen.includes(option.id)}
                onPress={() => toggle(option.id)}
              />
            ))}
            <Footer extraMargin={70} />
          </ScrollView>
        )}
      </QueryView>
      <SlideInBottom visible={!haveSameItems(chosen, savedIds)}>
        <Column inline="mh:20">
          <Button tr="settings.about_you_name_save" onPress={() => void save()} />
          <Gap bottom />
        </Column>
      </SlideInBottom>
    </Container>
  );
}

export const AboutYourTopics = () => (
  <ProfileListEditor
    field="topics"
    list="contentTopics"
    cacheKey="/about_your_topics"
    titleTr="settings.relationship_goals"
  />
);

export const AboutYourSituations = () => (
  <ProfileListEditor
    field="situations"
    list="situationOptions"
    cacheKey="/about_your_situations"
    titleTr="settings.couple_situation"
  />
);
