import { useState } from 'react';

import { Button } from '../buttons/Button';
import { Column } from '../layout/Column';
import { Gap } from '../layout/Gap';
import { Row } from '../layout/Row';
import { DateField } from './DateField';
import type { DatePickerBaseProps } from './datePickerProps';

type Props = Omit<DatePickerBaseProps, 'visible'>;

/** Holds the date until it is confirmed. */
export function DatePickerDialog({ date, onConfirm, onCancel, ...range }: Props) {
  const [chosen, setChosen] = useState<Date | undefined>(date);
  return (
    <Column inline="bg:@backgroundColor btlr:12 btrr:12 pt:20 ph:20">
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
