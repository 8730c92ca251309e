import { memo, type Ref, useImperativeHandle, useState } from 'react';

import type { InlineStyle } from '@/core/theme';

import type { IconName } from '../icons/iconNames';
import { ImageIcon } from '../icons/ImageIcon';
import { Column } from '../layout/boxes';
import { Gap } from '../layout/spacing';
import { Pressable } from '../pressing/Pressable';
import { BottomSheet } from '../sheets/BottomSheet';
import { Label } from '../text/Label';

interface Props {
  inline?: InlineStyle;
  children: string;
}

export const SheetHeading = ({ inline, children }: Props) => (
  <Column inline={['p:20 pt:30', inline]}>
    <Label callout lightest accessibilityRole={children ? 'header' : undefined}>
      {children}
    </Label>
  </Column>
);

export interface SelectOption {
  title: string;
  icon?: IconName;
  onPress: () => void;
}

const SelectRow = ({ title, icon, onPress }: SelectOption) => (
  <Pressable onPress={onPress} inline="fd:row ai:center mnh:44 ph:20 @bottomHair bc:@lightGrey">
    {icon ? <ImageIcon icon={icon} color="dark" /> : null}
    <Label callout semibold dark inline="f:1 ml:16 pv:8">
      {title}
    </Label>
  </Pressable>
);

export interface SelectHandle {
  openSelect: () => void;
}

interface SelectProps {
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
