import { ModalLayer } from '../sheets/ModalLayer';

import { DatePickerDialog } from './DatePickerDialog';
import type { DatePickerBaseProps } from './datePickerProps';

export function DatePickerBase({ visible, ...dialog }: DatePickerBaseProps) {
  return (
    <ModalLayer
      visible={visible}
      backdropOpacity={0.4}
      onBackdropPress={dialog.onCancel}
      onBackButtonPress={dialog.onCancel}
      style={{ margin: 0, justifyContent: 'flex-end' }}
    >
      <DatePickerDialog {...dialog} />
    </ModalLayer>
  );
}
