import { DateFormat, useDateFormat } from '@/core/dates';
import { useTranslation } from '@/core/texts';

import { TextInput } from '../inputs/TextInput';
import { DatePicker, type DatePickerProps } from './DatePicker';
import { TextPicker } from './TextPicker';

interface InputPickerProps<Option extends { text: string }> {
  options: Option[];
  value?: Option;
  onSelect: (option: Option) => void;
  placeholder?: string;
  separatorColor?: string;
  /** Says to screen readers what is chosen here, if the placeholder doesn't. */
  accessibilityLabel?: string;
}

/** A text field whose text is chosen from a list. */
export function InputPicker<Option extends { text: string }>({
  options,
  value,
  onSelect,
  placeholder,
  separatorColor,
  accessibilityLabel: name,
}: InputPickerProps<Option>) {
  const spoken = name ? [name, value?.text ?? placeholder] : [placeholder, value?.text];
  return (
    <TextPicker
      options={options.map(({ text }) => text)}
      accessibilityLabel={spoken.filter(Boolean).join(', ')}
      onSelected={index => {
        const option = options[index];
        if (option) onSelect(option);
      }}
    >
      <TextInput
        editable={false}
        value={value?.text ?? ''}
        placeholder={placeholder}
        iconColor="primaryColor"
        separatorColor={separatorColor}
      />
    </TextPicker>
  );
}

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
