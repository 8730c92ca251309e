import { min } from 'date-fns/min';
import { setHours } from 'date-fns/setHours';
import { subYears } from 'date-fns/subYears';
import { type ReactNode, useState } from 'react';

import { nowDate } from '@/core/dates';

import { DatePickerBase } from './DatePickerBase';
import { PickerFace } from './PickerPrompt';

/** The date at which a picker without a value opens: near a typical birth date or special date. */
const getInitialDate = (age?: boolean, last = nowDate()) =>
  min([subYears(nowDate(), age ? 18 : 2), last]);

/**
 * The system's pickers and Hermes can disagree by hours about local times before 1970, and before a place changed its
 * time zone. With midnight, users would see and save a day next to theirs.
 */
const atNoon = (date: Date) => setHours(date, 12);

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
        date={atNoon(value ?? getInitialDate(age, maximumDate))}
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
