import { useTranslation } from '@/core/texts';

import { ModalLayer } from '../sheets/ModalLayer';
import { DatePickerDialog } from './DatePickerDialog';
import type { DatePickerBaseProps } from './datePickerProps';

export function DatePickerBase({ visible, ...dialog }: DatePickerBaseProps) {
  const t = useTranslation();
  return (
    <ModalLayer
      visible={visible}
      accessibilityLabel={t('accessibility.date')}
      backdropOpacity={0.4}
      onBackdropPress={dialog.onCancel}
      onBackButtonPress={dialog.onCancel}
      style={{ margin: 0, justifyContent: 'flex-end' }}
    >
      <DatePickerDialog {...dialog} />
    </ModalLayer>
  );
}
