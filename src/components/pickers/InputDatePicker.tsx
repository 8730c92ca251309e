import { DateFormat, useDateFormat } from '@/core/dates';
import { useTranslation } from '@/core/texts';

import { TextInput } from '../inputs/TextInput';
import { DatePicker } from './DatePicker';
import type { DatePickerProps } from './DatePicker';

interface InputDatePickerProps extends Omit<DatePickerProps, 'children' | 'accessibilityLabel'> {
  /** A `DateFormat`, or a pattern. */
  format?: string;
  placeholder?: string;
  separatorColor?: string;
}

export function InputDatePicker({
  format = DateFormat.DayMonthYearFormat,
  placeholder,
  separatorColor,
  ...picker
}: InputDatePickerProps) {
  const t = useTranslation();
  const formatDate = useDateFormat();
  const hint = placeholder ?? t('misc.datepicker_default_placeholder');
  const text = picker.value ? formatDate(format, picker.value) : '';

  return (
    <DatePicker {...picker} accessibilityLabel={[hint, text].filter(Boolean).join(', ')}>
      <TextInput
        editable={false}
        value={text}
        placeholder={hint}
        iconColor="primaryColor"
        separatorColor={separatorColor}
      />
    </DatePicker>
  );
}
