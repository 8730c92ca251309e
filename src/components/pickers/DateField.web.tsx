import { parseISO } from 'date-fns/parseISO';
import type { ChangeEvent } from 'react';

import { formatDate } from '@/core/dates';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';

import type { DateFieldProps } from './datePickerProps';

const style = {
  color: Colors.dark,
  font: '22px system-ui, sans-serif',
  backgroundColor: 'transparent',
  border: 0,
  borderBottom: `1px solid ${Colors.primaryColor}`,
  padding: '10px 0',
};

/** The browser's own date field, with keyboard input and a calendar. */
export function DateField({ date, minimumDate, maximumDate, onChange }: DateFieldProps) {
  const t = useTranslation();
  const change = ({ target }: ChangeEvent<HTMLInputElement>) =>
    onChange(target.value && target.validity.valid ? parseISO(target.value) : undefined);

  return (
    <input
      type="date"
      aria-label={t('accessibility.date')}
      defaultValue={formatDate(date)}
      min={formatDate(minimumDate)}
      max={maximumDate && formatDate(maximumDate)}
      onChange={change}
      style={style}
    />
  );
}
