import { useState } from 'react';

import { useTranslation } from '@/core/texts';

import { Button } from '../buttons/Button';
import { Column, Row } from '../layout/boxes';
import { Gap } from '../layout/spacing';
import { ModalLayer } from '../sheets/ModalLayer';
import { DateField } from './DateField';
import type { DatePickerBaseProps } from './datePickerProps';

type DialogProps = Omit<DatePickerBaseProps, 'visible'>;

/** Keeps the date until the user confirms it. */
function DatePickerDialog({ date, onConfirm, onCancel, ...range }: DialogProps) {
  const [chosen, setChosen] = useState<Date | undefined>(date);
  return (
    <Column pointerEvents="auto" inline="bg:@backgroundColor btlr:12 btrr:12 pt:20 ph:20">
      <DateField {...range} date={date} onChange={setChosen} />
      <Row between inline="mt:20">
        <Button transparentDark short tr="misc.datepicker_cancel" onPress={onCancel} />
        <Button
          short
          tr="misc.datepicker_confirm"
          disabled={!chosen}
          onPress={() => chosen && onConfirm(chosen)}
        />
      </Row>
      <Gap bottom />
    </Column>
  );
}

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
