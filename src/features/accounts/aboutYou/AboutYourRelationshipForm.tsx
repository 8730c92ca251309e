import { useState } from 'react';

import { InputPicker } from '@/components';
import { CouplesApi } from '@/core/api';
import { useProfile } from '@/core/profile';
import { useTranslation } from '@/core/texts';
import { Question } from '@/features/shared';
import { useParams } from '@/navigation/routes';

import { ProfileForm } from './ProfileForm';
import { useTranslatedOptions } from './profileOptions';

const answerOf = <Option extends { value: unknown }>(options: Option[], value: unknown) =>
  options.find(option => option.value === value);

export function AboutYourRelationshipForm() {
  const t = useTranslation();
  const { source } = useParams<'AboutYourRelationshipForm'>();
  const stored = useProfile().profile.userInfo?.aboutYourRelationship;
  const { livingOptions, marriedOptions, childrenOptions } = useTranslatedOptions();
  const [answers, setAnswers] = useState(stored ?? {});
  const [living, married, children] = [
    answerOf(livingOptions, answers.liveTogether),
    answerOf(marriedOptions, answers.married),
    answerOf(childrenOptions, answers.children),
  ];
  const placeholder = t('settings.about_your_relationship_select_an_option');

  return (
    <ProfileForm
      titleTr="settings.tell_us_about_your_relationship"
      name="about_your_relationship"
      source={source}
      isComplete={Boolean(living && married && children)}
      save={() => CouplesApi.updateAboutYourRelationship(answers)}
    >
      <Question tr="settings.about_your_relationship_living-arrangement_question">
        <InputPicker
          options={livingOptions}
          value={living}
          onSelect={({ value }) => setAnswers({ ...answers, liveTogether: value })}
          placeholder={placeholder}
        />
      </Question>
      <Question tr="settings.about_your_relationship_married_question">
        <InputPicker
          options={marriedOptions}
          value={married}
          onSelect={({ value }) => setAnswers({ ...answers, married: value })}
          placeholder={placeholder}
        />
      </Question>
      <Question tr="settings.about_your_relationship_children_question">
        <InputPicker
          options={childrenOptions}
          value={children}
          onSelect={({ value }) => setAnswers({ ...answers, children: value })}
          placeholder={placeholder}
        />
      </Question>
    </ProfileForm>
  );
}
