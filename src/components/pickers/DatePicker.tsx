import { min } from 'date-fns/min';
import { subYears } from 'date-fns/subYears';
import { type ReactNode, useState } from 'react';

import { nowDate } from '@/core/dates';

import { DatePickerBase } from './DatePickerBase';
import { PickerFace } from './PickerPrompt';

/** The date at which a picker without a value opens: near a typical birth date or special date. */
const getInitialDate = (age?: boolean, last = nowDate()) =>
  min([subYears(nowDate(), age ? 18 : 2), last]);

export interface DatePickerProps {
  value?: Date;
  onChange: (date: Date) => void;
  disabled?: boolean;
  minimumDate?: Date;
  maximumDate?: Date;
  /** For a birth date. */
  age?: boolean;
  /** The element that opens the picker. */
  children?: ReactNode;
  accessibilityLabel?: string;
}

const hundredYearsAgo = subYears(nowDate(), 100);

export function DatePicker({
  value,
  onChange,
  disabled,
  minimumDate = hundredYearsAgo,
  maximumDate,
  age,
  children,
  accessibilityLabel,
}: DatePickerProps) {
  const [isOpen, setOpen] = useState(false);

  return (
    <>
      <PickerFace
        testID="date_picker"
        accessibilityLabel={accessibilityLabel}
        disabled={disabled}
        onPress={() => setOpen(!isOpen)}
      >
        {children}
      </PickerFace>
      <DatePickerBase
        visible={isOpen}
        date={value ?? getInitialDate(age, maximumDate)}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        onCancel={() => setOpen(false)}
        onConfirm={chosen => {
          setOpen(false);
          onChange(chosen);
        }}
      />
    </>
  );
}
