import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect } from 'react';

import { useEffectEvent } from '@/lib/hooks';

import type { DatePickerBaseProps } from './datePickerProps';

/**
 * The system's own dialog. It is opened by code, because the library's component opens it again whenever it
 * gets new handlers, and the user would lose the chosen date.
 */
export function DatePickerBase({
  visible,
  date,
  onConfirm,
  onCancel,
  ...range
}: DatePickerBaseProps) {
  const confirm = useEffectEvent(onConfirm);
  const cancel = useEffectEvent(onCancel);
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      ...range,
      mode: 'date',
      value: date,
      onValueChange: (_, chosen) => confirm(chosen),
      onDismiss: () => cancel(),
    }),
  );
  useEffect(() => {
    if (!visible) return undefined;
    open();
    return () => void DateTimePickerAndroid.dismiss('date');
  }, [visible]);
  return null;
}
