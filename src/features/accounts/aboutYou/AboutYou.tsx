import { useState } from 'react';

import {
  Container,
  DatePicker,
  Filler,
  Footer,
  IconButton,
  ScrollView,
  TextPicker,
  Toolbar,
} from '@/components';
import {
  compensateOffset,
  DateFormat,
  minimumUserDate,
  normaliseDateWithoutHours,
  useDateFormat,
} from '@/core/dates';
import { useCurrentEmail } from '@/core/identity';
import { useProfile } from '@/core/profile';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';
import { useShowErrorAlert } from '@/navigation/alerts';
import { useScreenNavigation } from '@/navigation/routes';

import { EditName } from './EditName';
import { useGenderOptions } from './profileOptions';

/** How the user signs in or, without an account, the offer to create one. */
function AccountRows() {
  const { hasAccount, isSsoUser } = useProfile().profile;
  const email = useCurrentEmail();
  const { goToCreateAccount, goToSettingsResetPassword } = useScreenNavigation();

  if (!hasAccount)
    return (
      <IconButton
        tr="settings.about_you_create_account"
        onPress={() => goToCreateAccount('settings')}
      />
    );
  return (
    <>
      <IconButton tr="settings.about_you_email" secondaryText={email ?? undefined} />
      {isSsoUser ? null : (
        <IconButton onlyBottom tr="settings.reset_password" onPress={goToSettingsResetPassword} />
      )}
    </>
  );
}

/** The settings page with the user's personal data. Each field is changed separately. */
export function AboutYou() {
  const t = useTranslation();
  const { profile, updateGender } = useProfile();
  const { dismiss, goToAboutYourTopics, goToAboutYourSituations, goToDeleteAccount } =
    useScreenNavigation();
  const genders = useGenderOptions();
  const gender = genders.findIndex(option => option.gender === profile.userInfo?.aboutYou?.gender);
  const showErrorAlert = useShowErrorAlert();
  const saveGender = async (index: number) => {
    const option = genders[index];
    if (option && !(await updateGender(option.gender))) showErrorAlert({ source: 'about_you' });
  };
  const [isEditingName, setEditingName] = useState(false);
  const { topics = [], situations = [] } = profile;
  const selected = (count: number) => t('settings.about_interests_selected', { count });

  return (
    <Container fill>
      <Toolbar tr="settings.about_you" back={dismiss} />
      <ScrollView>
        <IconButton
          onlyBottom
          tr="settings.about_you_name"
          secondaryText={profile.name}
          onPress={() => setEditingName(true)}
        />
        <BirthDateRow />
        <TextPicker
          title="settings.about_you_gender"
          options={genders.map(({ text }) => text)}
          selected={gender === -1 ? undefined : gender}
          onSelected={index => void saveGender(index)}
        />
        <IconButton
          onlyBottom
          tr="settings.relationship_goals"
          secondaryText={selected(topics.length)}
          onPress={goToAboutYourTopics}
        />
        {situations.length > 0 ? (
          <IconButton
            onlyBottom
            tr="settings.couple_situation"
            secondaryText={selected(situations.length)}
            onPress={goToAboutYourSituations}
          />
        ) : null}
        <Filler height={30} />
        <AccountRows />
        <Filler height={30} />
        <IconButton
          tr="settings.delete_account"
          textColor={Colors.highlight}
          onPress={goToDeleteAccount}
        />
        <Footer />
      </ScrollView>
      <EditName editing={isEditingName} onClose={() => setEditingName(false)} />
    </Container>
  );
}

function BirthDateRow() {
  const t = useTranslation();
  const formatDate = useDateFormat();
  const { profile, updateBirthDate } = useProfile();
  const { birthDate } = profile.userInfo?.aboutYou ?? {};
  // 0 is a valid date, 1 January 1970.
  const text =
    typeof birthDate === 'number'
      ? formatDate(DateFormat.ShortDayMonthFormat, compensateOffset(birthDate))
      : undefined;
  const showErrorAlert = useShowErrorAlert();
  const save = async (date: Date) => {
    const isSaved = await updateBirthDate(normaliseDateWithoutHours(date).getTime());
    if (!isSaved) showErrorAlert({ source: 'about_you' });
  };
  const label = t('settings.about_you_birth-date');

  return (
    <DatePicker
      age
      maximumDate={minimumUserDate()}
      accessibilityLabel={[label, text].filter(Boolean).join(', ')}
      onChange={date => void save(date)}
    >
      <IconButton onlyBottom pressable tr="settings.about_you_birth-date" secondaryText={text} />
    </DatePicker>
  );
}
