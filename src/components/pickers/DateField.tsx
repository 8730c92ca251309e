import DateTimePicker from '@react-native-community/datetimepicker';
import { useState } from 'react';

import { useUserLocale } from '@/core/dates';

import type { DateFieldProps } from './datePickerProps';

/** The phone's date wheels. */
export function DateField({ date, onChange, ...range }: DateFieldProps) {
  const [shown, setShown] = useState(date);
  const { languageTag } = useUserLocale();
  return (
    <DateTimePicker
      {...range}
      mode="date"
      display="spinner"
      themeVariant="light"
      locale={languageTag}
      value={shown}
      onValueChange={(_, chosen) => {
        setShown(chosen);
        onChange(chosen);
      }}
    />
  );
}
