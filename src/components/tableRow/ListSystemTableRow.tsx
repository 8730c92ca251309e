import { Children, cloneElement, isValidElement } from 'react';
import type { ReactElement, ReactNode } from 'react';

import { useTranslation } from '@/core/texts';

import { Column } from '../layout/Column';
import { Row } from '../layout/Row';
import { Pressable } from '../pressing/Pressable';
import { Caption, Icon, Title, Toggle } from './slots';

interface ListSystemTableRowProps {
  /** Elements of the four kinds below; anything else is left out, and the last of a kind counts. */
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
