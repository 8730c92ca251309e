import { useState } from 'react';

import { InputDatePicker, InputPicker, TextInput } from '@/components';
import { useSpecialDates, type DateInput } from '@/content/specialDates';
import { nowDate, minimumUserDate } from '@/core/dates';
import { useTask } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { FormPage, Question } from '@/features/shared';
import { useAlert, useShowErrorAlert } from '@/navigation/alerts';
import { useScreenNavigation, useParams } from '@/navigation/routes';

export function SetAnniversary() {
  const t = useTranslation();
  const alert = useAlert();
  const { dismissStack } = useScreenNavigation();
  const { startedDatingDate, setStartedDatingDate } = useSpecialDates();
  const [wasSet] = useState(startedDatingDate !== undefined);
  const [date, setDate] = useState(startedDatingDate);
  const { isSaving, save } = useSaveDate();

  const onSaved = () =>
    alert.info(t(wasSet ? 'us.set_anniv_update_alert' : 'us.set_anniv_set_alert'));

  return (
    <FormPage
      titleTr="us.set_anniv_title"
      subtitleTr="us.set_anniv_subtitle"
      close={dismissStack}
      isComplete={date !== undefined}
      isSaving={isSaving}
      onSave={() => date && save(() => setStartedDatingDate(date), onSaved)}
    >
      <InputDatePicker
        accessibilityLabel={t('us.set_anniv_title')}
        value={date}
        onChange={setDate}
        maximumDate={nowDate()}
      />
    </FormPage>
  );
}

const TITLE_LENGTH = 25;

/** The fields for a new date, or for the existing one in the route. */
function useDateEditor(type: DateInput['type']) {
  const { source, specialDateId } = useParams<'AddOtherSpecialDate'>();
  const { goBack, dismissStack } = useScreenNavigation();
  const { specialDates, addSpecialDate, updateSpecialDate } = useSpecialDates();
  const [edited] = useState(() => specialDates.find(({ id }) => id === specialDateId));
  const [title, setTitle] = useState(edited?.title ?? '');
  const [whenHappened, setWhenHappened] = useState(edited?.whenHappened);
  const [whose, setWhose] = useState(edited?.whose);
  const { isSaving, save } = useSaveDate();
  // The page for choosing the type is below this one only if it was opened from the Us tab.
  const isStep = source === 'us' && !specialDateId;

  const onSave = () => {
    if (!whenHappened) return;
    const date = { title, whenHappened, type, ...(whose && { whose }) };
    void save(() => (edited ? updateSpecialDate(edited.id, date) : addSpecialDate(date)));
  };
  return {
    title: { value: title, onChangeText: setTitle },
    date: { value: whenHappened, onChange: setWhenHappened },
    whose,
    chooseWhose: (value: DateInput['whose']) => {
      setWhenHappened(undefined);
      setWhose(value);
    },
    page: {
      isStep,
      close: isStep ? goBack : dismissStack,
      isComplete: Boolean(title.trim() && whenHappened),
      isSaving,
      onSave,
    },
  };
}

const titleField = { maxLength: TITLE_LENGTH, returnKeyType: 'done' } as const;

export function AddOtherSpecialDate() {
  const t = useTranslation();
  const { title, date, page } = useDateEditor('otherSpecialDate');
  return (
    <FormPage titleTr="us.add_other_special_date_title" {...page}>
      <Question tr="us.add_other_special_date_title_label">
        <TextInput
          {...titleField}
          {...title}
          accessibilityLabel={t('us.add_other_special_date_title_label')}
          placeholder={t('us.add_other_special_date_title_placeholder')}
        />
      </Question>
      <Question tr="us.add_special_date_when_label">
        <InputDatePicker
          {...date}
          accessibilityLabel={t('us.add_special_date_when_label')}
          maximumDate={nowDate()}
        />
      </Question>
    </FormPage>
  );
}

const WHOSE = ['partner', 'child', 'other'] as const;

export function AddOtherBirthday() {
  const t = useTranslation();
  const { title, date, whose, chooseWhose, page } = useDateEditor('birthday');
  const options = WHOSE.map(value => ({ value, text: t(`us.whose_type_${value}`) }));
  return (
    <FormPage titleTr="us.add_other_birthday_title" {...page}>
      <Question tr="us.add_other_birthday_whose_type_label">
        <InputPicker
          accessibilityLabel={t('us.add_other_birthday_whose_type_label')}
          options={options}
          value={options.find(({ value }) => value === whose)}
          onSelect={({ value }) => chooseWhose(value)}
          placeholder={t('us.add_other_birthday_whose_type_placeholder')}
        />
      </Question>
      <Question tr="us.add_other_birthday_title_label">
        <TextInput
          {...titleField}
          {...title}
          accessibilityLabel={t('us.add_other_birthday_title_label')}
          placeholder={t('us.add_other_birthday_title_placeholder')}
        />
      </Question>
      <Question tr="us.add_special_date_when_label">
        <InputDatePicker
          {...date}
          accessibilityLabel={t('us.add_special_date_when_label')}
          maximumDate={whose === 'partner' ? minimumUserDate() : nowDate()}
        />
      </Question>
    </FormPage>
  );
}

/** Saves the date and closes the editor. If saving fails, the editor stays open. */
function useSaveDate() {
  const { dismissStack } = useScreenNavigation();
  const showErrorAlert = useShowErrorAlert();
  const { running, run } = useTask<'save'>();
  return {
    isSaving: running !== undefined,
    save: (write: () => Promise<boolean>, onSaved?: () => void) =>
      run('save', async () => {
        if (!(await write())) return showErrorAlert({ source: 'special_dates' });
        onSaved?.();
        return dismissStack();
      }),
  };
}
