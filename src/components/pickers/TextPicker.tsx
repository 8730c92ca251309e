import { memo, type ReactNode, useState } from 'react';

import { type TextKey, useTranslation } from '@/core/texts';
import { Colors, type InlineStyle } from '@/core/theme';

import { ImageIcon } from '../icons/ImageIcon';
import { Column } from '../layout/boxes';
import { Gap } from '../layout/spacing';
import { Pressable } from '../pressing/Pressable';
import { BottomSheet } from '../sheets/BottomSheet';
import { Label } from '../text/Label';
import { PickerFace, PickerPrompt } from './PickerPrompt';
import { SheetHeading } from './Select';

interface Props {
  isSelected: boolean;
  onPress: () => void;
  children: string;
}

const OptionRow = ({ isSelected, onPress, children }: Props) => (
  <Pressable
    accessibilityRole="radio"
    aria-checked={isSelected}
    onPress={onPress}
    inline="fd:row ai:center mnh:50 ph:20 btw:1 bc:@lightGrey"
  >
    <Label
      callout
      semibold
      color={isSelected ? Colors.primaryColor : Colors.dark}
      inline="f:1 pv:8"
    >
      {children}
    </Label>
    {isSelected ? <ImageIcon icon="doneIcon" color="primaryColor" /> : null}
  </Pressable>
);

interface TextPickerProps {
  options: string[];
  /** Index of the chosen option. */
  selected?: number;
  onSelected: (index: number) => void;
  placeholder?: string;
  title?: TextKey;
  inline?: InlineStyle;
  /** Replaces the row that shows the choice. */
  children?: ReactNode;
  /** Label for screen readers, if there are `children`. */
  accessibilityLabel?: string;
}

export const TextPicker = memo(function TextPicker({
  options,
  selected,
  onSelected,
  placeholder,
  title,
  inline,
  children,
  accessibilityLabel,
}: TextPickerProps) {
  const t = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const open = () => setOpen(true);
  const close = () => setOpen(false);
  const choice = selected === undefined ? undefined : options[selected];

  return (
    <>
      {children ? (
        <PickerFace inline={inline} accessibilityLabel={accessibilityLabel} onPress={open}>
          {children}
        </PickerFace>
      ) : (
        <PickerPrompt
          inline={inline}
          title={title}
          text={choice ?? placeholder ?? ''}
          name={accessibilityLabel ?? placeholder}
          isChosen={choice !== undefined}
          onPress={open}
        />
      )}
      <BottomSheet
        expanded={isOpen}
        onDismiss={close}
        accessibilityLabel={accessibilityLabel}
        HeaderComponent={<SheetHeading>{placeholder ?? (title ? t(title) : '')}</SheetHeading>}
      >
        <Column role="radiogroup">
          {options.map((option, index) => (
            <OptionRow
              key={option}
              isSelected={index === selected}
              onPress={() => {
                onSelected(index);
                close();
              }}
            >
              {option}
            </OptionRow>
          ))}
        </Column>
        <Gap bottom />
      </BottomSheet>
    </>
  );
});
