import { useState } from 'react';

import { InputDatePicker, InputPicker } from '@/components';
import { ProfileApi } from '@/core/api';
import { compensateOffset, minimumUserDate, normaliseDateWithoutHours } from '@/core/dates';
import { useProfile } from '@/core/profile';
import { useTranslation } from '@/core/texts';
import { Question } from '@/features/shared';
import { useParams } from '@/navigation/routes';

import { ProfileForm } from './ProfileForm';
import { useGenderOptions } from './profileOptions';

export function AboutYouForm() {
  const t = useTranslation();
  const { source } = useParams<'AboutYouForm'>();
  const { birthDate } = useProfile().profile.userInfo?.aboutYou ?? {};
  const genders = useGenderOptions();
  const [born, setBorn] = useState(() =>
    typeof birthDate === 'number' ? compensateOffset(birthDate) : undefined,
  );
  const [gender, setGender] = useState<(typeof genders)[number]['gender']>();

  return (
    <ProfileForm
      titleTr="settings.tell_us_about_you"
      name="about_you"
      source={source}
      isComplete={Boolean(born && gender)}
      save={() =>
        ProfileApi.updateAboutYou({
          gender,
          birthDate: born && normaliseDateWithoutHours(born).getTime(),
        })
      }
    >
      <Question tr="settings.about_you_birth-date">
        <InputDatePicker
          age
          value={born}
          onChange={setBorn}
          maximumDate={minimumUserDate()}
          placeholder={t('settings.about_you_birth-date')}
        />
      </Question>
      <Question tr="settings.about_you_gender">
        <InputPicker
          options={genders}
          value={genders.find(option => option.gender === gender)}
          onSelect={option => setGender(option.gender)}
          placeholder={t('settings.about_you_gender')}
        />
      </Question>
    </ProfileForm>
  );
}
