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
import { useShowErrorAlert } from '@/navigation/alerts';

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
  const showErrorAlert = useShowErrorAlert();
  const save = async (date: Date) => {
    const isSaved = await updateBirthDate(normaliseDateWithoutHours(date).getTime());
    if (!isSaved) showErrorAlert({ source: 'about_you' });
  };
  const label = t('settings.about_you_birth-date');

  return (
    <DatePicker
      age
      maximumDate={minimumUserDate()}
      accessibilityLabel={[label, text].filter(Boolean).join(', ')}
      onChange={date => void save(date)}
    >
      <IconButton onlyBottom pressable tr="settings.about_you_birth-date" secondaryText={text} />
    </DatePicker>
  );
}
