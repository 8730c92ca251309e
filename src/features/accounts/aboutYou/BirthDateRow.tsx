import { DatePicker, IconButton } from '@/components';
import {
  compensateOffset,
  DateFormat,
  minimumUserDate,
  normaliseDateWithoutHours,
  useDateFormat,
} from '@/core/dates';
import { useProfile } from '@/core/profile';
import { useTranslation } from '@/core/texts';

export function BirthDateRow() {
  const t = useTranslation();
  const formatDate = useDateFormat();
  const { profile, updateBirthDate } = useProfile();
  const { birthDate } = profile.userInfo?.aboutYou ?? {};
  // The first of January 1970 is 0.
  const text =
    typeof birthDate === 'number'
      ? formatDate(DateFormat.ShortDayMonthFormat, compensateOffset(birthDate))
      : undefined;
  const label = t('settings.about_you_birth-date');

  return (
    <DatePicker
      age
      maximumDate={minimumUserDate()}
      accessibilityLabel={[label, text].filter(Boolean).join(', ')}
      onChange={date => void updateBirthDate(normaliseDateWithoutHours(date).getTime())}
    >
      <IconButton onlyBottom pressable tr="settings.about_you_birth-date" secondaryText={text} />
    </DatePicker>
  );
}
