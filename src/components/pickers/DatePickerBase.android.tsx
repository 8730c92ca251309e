import DateTimePicker from '@react-native-community/datetimepicker';

import type { DatePickerBaseProps } from './datePickerProps';

/** The system's own dialog. */
export function DatePickerBase({
  visible,
  date,
  onConfirm,
  onCancel,
  ...range
}: DatePickerBaseProps) {
  if (!visible) return null;
  return (
    <DateTimePicker
      {...range}
      mode="date"
      value={date}
      onValueChange={(_, chosen) => onConfirm(chosen)}
      onDismiss={onCancel}
    />
  );
}
