import { memo, useImperativeHandle, useState } from 'react';
import type { Ref } from 'react';

import { Gap } from '../layout/Gap';
import { BottomSheet } from '../sheets/BottomSheet';
import { SelectRow } from './SelectRow';
import type { SelectOption } from './SelectRow';
import { SheetHeading } from './SheetHeading';

export interface SelectHandle {
  openSelect: () => void;
}

export interface SelectProps {
  options: SelectOption[];
  title: string;
  ref?: Ref<SelectHandle>;
}

/** Actions to choose from, opened from code. */
export const Select = memo(function Select({ options, title, ref }: SelectProps) {
  const [isOpen, setOpen] = useState(false);
  useImperativeHandle(ref, () => ({ openSelect: () => setOpen(true) }), []);
  const close = () => setOpen(false);

  return (
    <BottomSheet
      expanded={isOpen}
      onDismiss={close}
      HeaderComponent={<SheetHeading inline="@bottomHair bc:@lightGrey">{title}</SheetHeading>}
    >
      {options.map(option => (
        <SelectRow
          key={option.title}
          {...option}
          onPress={() => {
            option.onPress();
            close();
          }}
        />
      ))}
      <Gap bottom />
    </BottomSheet>
  );
});
