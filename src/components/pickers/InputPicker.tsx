import { DateFormat, useDateFormat } from '@/core/dates';
import { useTranslation } from '@/core/texts';

import { TextInput } from '../inputs/TextInput';
import { DatePicker, type DatePickerProps } from './DatePicker';
import { TextPicker } from './TextPicker';

interface InputLook {
  placeholder?: string;
  separatorColor?: string;
  /** Says to screen readers what is chosen here, if the placeholder doesn't. */
  accessibilityLabel?: string;
}

/** What screen readers say: what is chosen here, and the choice. */
const spokenLabel = (name: string | undefined, placeholder?: string, text?: string) =>
  (name ? [name, text || placeholder] : [placeholder, text]).filter(Boolean).join(', ');

interface InputPickerProps<Option extends { text: string }> extends InputLook {
  options: Option[];
  value?: Option;
  onSelect: (option: Option) => void;
}

/** A text field whose text is chosen from a list. */
export function InputPicker<Option extends { text: string }>({
  options,
  value,
  onSelect,
  placeholder,
  separatorColor,
  accessibilityLabel,
}: InputPickerProps<Option>) {
  return (
    <TextPicker
      options={options.map(({ text }) => text)}
      accessibilityLabel={spokenLabel(accessibilityLabel, placeholder, value?.text)}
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

interface InputDatePickerProps extends Omit<DatePickerProps, 'children'>, InputLook {
  /** A `DateFormat`, or a pattern. */
  format?: string;
}

export function InputDatePicker({
  format = DateFormat.DayMonthYearFormat,
  placeholder,
  separatorColor,
  accessibilityLabel,
  ...picker
}: InputDatePickerProps) {
  const t = useTranslation();
  const formatDate = useDateFormat();
  const hint = placeholder ?? t('misc.datepicker_default_placeholder');
  const text = picker.value ? formatDate(format, picker.value) : '';

  return (
    <DatePicker {...picker} accessibilityLabel={spokenLabel(accessibilityLabel, hint, text)}>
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
