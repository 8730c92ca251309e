import { type ReactNode, Children, cloneElement, isValidElement, type ReactElement } from 'react';

import { useTranslation } from '@/core/texts';
import { Colors, type InlineStyle } from '@/core/theme';

import { Switch } from '../choices/Switch';
import { ImageIcon, type ImageIconProps } from '../icons/ImageIcon';
import { Column, Row } from '../layout/boxes';
import { Pressable } from '../pressing/Pressable';
import { Label, type LabelProps } from '../text/Label';

interface TextSlot {
  tr?: LabelProps['tr'];
  children?: ReactNode;
}

const Title = ({ tr, inline, children }: TextSlot & { inline?: InlineStyle }) => (
  <Label callout semibold tr={tr} inline={inline}>
    {children}
  </Label>
);

const Caption = ({ tr, children }: TextSlot) => (
  <Label caption1 lightest tr={tr} inline="pb:10">
    {children}
  </Label>
);

interface ToggleSlot {
  value?: boolean;
  disabled?: boolean;
  onChange: (value: boolean) => void;
  accessibilityLabel?: string;
}

const Toggle = ({ value = false, onChange, ...rest }: ToggleSlot) => (
  <Switch
    {...rest}
    isChecked={value}
    color={Colors.tertiaryColor}
    onChange={() => onChange(!value)}
  />
);

const Icon = ({ icon, size = 24, color }: Pick<ImageIconProps, 'icon' | 'size' | 'color'>) => (
  <ImageIcon icon={icon} size={size} color={color} />
);

interface ListSystemTableRowProps {
  /** Elements of the four kinds below. Others are ignored, and of each kind the last one counts. */
  children?: ReactNode;
  onPress?: () => void;
}

const slot = <Props,>(children: ReactNode, kind: (props: Props) => ReactNode) =>
  Children.toArray(children)
    .filter((child): child is ReactElement<Props> => isValidElement(child) && child.type === kind)
    .at(-1);

function TableRow({ children, onPress }: ListSystemTableRowProps) {
  const t = useTranslation();
  const title = slot(children, Title);
  const toggle = slot(children, Toggle);
  const { tr, children: text } = title?.props ?? {};
  const name = tr ? t(tr) : typeof text === 'string' ? text : undefined;

  const content = (
    <>
      <Row inline="ph:20 pv:6 jc:space-between">
        {title}
        {toggle ? cloneElement(toggle, { accessibilityLabel: name }) : null}
        {slot(children, Icon)}
      </Row>
      <Row inline="ph:20 bbw:1 bbc:@borderColor">{slot(children, Caption)}</Row>
    </>
  );
  // With a switch in it, the row itself is no button.
  if (toggle || !onPress) return <Column>{content}</Column>;
  return <Pressable onPress={onPress}>{content}</Pressable>;
}

/** A row of the settings screens. */
export const ListSystemTableRow = Object.assign(TableRow, { Title, Caption, Toggle, Icon });
