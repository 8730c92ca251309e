import { useState, type ComponentProps, type ReactNode } from 'react';

import { InputDatePicker, InputPicker } from '@/components';
import { CouplesApi, ProfileApi } from '@/core/api';
import { compensateOffset, minimumUserDate, normaliseDateWithoutHours } from '@/core/dates';
import { useTask } from '@/core/hooks';
import { useProfile } from '@/core/profile';
import type { ApiResult } from '@/core/requests';
import { useTranslation, type TextKey } from '@/core/texts';
import { FormPage, Question } from '@/features/shared';
import { useShowErrorAlert } from '@/navigation/alerts';
import { useParams, useScreenNavigation } from '@/navigation/routes';

import { useGenderOptions, useTranslatedOptions } from './profileOptions';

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

const answerOf = <Option extends { value: unknown }>(options: Option[], value: unknown) =>
  options.find(option => option.value === value);

export function AboutYourRelationshipForm() {
  const { source } = useParams<'AboutYourRelationshipForm'>();
  const stored = useProfile().profile.userInfo?.aboutYourRelationship;
  const { livingOptions, marriedOptions, childrenOptions } = useTranslatedOptions();
  const [answers, setAnswers] = useState(stored ?? {});
  const [living, married, children] = [
    answerOf(livingOptions, answers.liveTogether),
    answerOf(marriedOptions, answers.married),
    answerOf(childrenOptions, answers.children),
  ];

  return (
    <ProfileForm
      titleTr="settings.tell_us_about_your_relationship"
      name="about_your_relationship"
      source={source}
      isComplete={Boolean(living && married && children)}
      save={() => CouplesApi.updateAboutYourRelationship(answers)}
    >
      <OptionQuestion
        tr="settings.about_your_relationship_living-arrangement_question"
        options={livingOptions}
        value={living}
        onSelect={({ value }) => setAnswers({ ...answers, liveTogether: value })}
      />
      <OptionQuestion
        tr="settings.about_your_relationship_married_question"
        options={marriedOptions}
        value={married}
        onSelect={({ value }) => setAnswers({ ...answers, married: value })}
      />
      <OptionQuestion
        tr="settings.about_your_relationship_children_question"
        options={childrenOptions}
        value={children}
        onSelect={({ value }) => setAnswers({ ...answers, children: value })}
      />
    </ProfileForm>
  );
}

type OptionQuestionProps<Option extends { text: string }> = {
  tr: TextKey;
} & Pick<ComponentProps<typeof InputPicker<Option>>, 'options' | 'value' | 'onSelect'>;

function OptionQuestion<Option extends { text: string }>({
  tr,
  ...picker
}: OptionQuestionProps<Option>) {
  const t = useTranslation();
  return (
    <Question tr={tr}>
      <InputPicker
        {...picker}
        accessibilityLabel={t(tr)}
        placeholder={t('settings.about_your_relationship_select_an_option')}
      />
    </Question>
  );
}

interface Props {
  titleTr: TextKey;
  /** The form's name in the analytics. */
  name: string;
  /** What the form was opened from. */
  source?: string;
  isComplete: boolean;
  save: () => Promise<ApiResult>;
  children: ReactNode;
}

/** A page of questions that closes after the answers are saved. If saving fails, it stays open. */
function ProfileForm({ titleTr, name, source, isComplete, save, children }: Props) {
  const { goBack, dismiss, dismissAll } = useScreenNavigation();
  const showErrorAlert = useShowErrorAlert();
  const { refreshProfile } = useProfile();
  const { running, run } = useTask<'save'>();

  const saveAndClose = () =>
    run('save', async () => {
      const { error, errorCode } = await save();
      if (error) return showErrorAlert({ source: name, error, errorCode });
      void refreshProfile();
      return dismiss();
    });

  return (
    <FormPage
      titleTr={titleTr}
      close={source === 'push' ? dismissAll : goBack}
      isComplete={isComplete}
      isSaving={running !== undefined}
      onSave={saveAndClose}
    >
      {children}
    </FormPage>
  );
}
