import { useState } from 'react';

import { InputDatePicker } from '@/components';
import { useSpecialDates } from '@/content/specialDates';
import { nowDate } from '@/core/dates';
import { useTranslation } from '@/core/texts';
import { FormPage } from '@/features/shared';
import { useAlert } from '@/navigation/alerts';
import { useScreenNavigation } from '@/navigation/routes';

import { useSaveDate } from './useSaveDate';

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
      <InputDatePicker value={date} onChange={setDate} maximumDate={nowDate()} />
    </FormPage>
  );
}
