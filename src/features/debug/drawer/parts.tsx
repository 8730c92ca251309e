import type { ReactNode } from 'react';

import {
  Column,
  Gap,
  ImageIcon,
  Label,
  ModalSheet,
  Row,
  ScrollView,
  Separator,
} from '@/components';
import { Colors } from '@/core/theme';
import { useModalManager } from '@/navigation/modals';

export interface SheetProps {
  dismiss: () => void;
}

/** A sheet of the debug drawer with a close button. */
export const DebugSheet = ({ dismiss, children }: SheetProps & { children: ReactNode }) => (
  <ModalSheet expanded dismiss={dismiss} top={60}>
    <Row inline="jc:flex-end">
      <ImageIcon icon="closeIcon" onPress={dismiss} />
    </Row>
    {children}
    <Gap bottom />
  </ModalSheet>
);

/** A page over the whole screen. */
export function DebugPage({ title, children }: { title: string; children: ReactNode }) {
  const { hide } = useModalManager();
  return (
    <ScrollView style={{ backgroundColor: Colors.primaryColorLight }}>
      <Column inline="p:20">
        <Gap top />
        <Row inline="jc:space-between mb:16">
          <Label title1Bold accessibilityRole="header">
            {title}
          </Label>
          <ImageIcon icon="backIcon" onPress={hide} />
        </Row>
        {children}
        <Gap bottom />
      </Column>
    </ScrollView>
  );
}

const toText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));

/** An object as a list with one row for each entry. */
export const ObjectValues = ({ children }: { children: object }) =>
  Object.entries(children).map(([key, value]) => (
    <Column key={key}>
      <Row top inline="pv:8">
        <Label caption1Bold inline="f:1 pr:8">
          {key}
        </Label>
        <Label caption1 selectable inline="f:2">
          {toText(value)}
        </Label>
      </Row>
      <Separator color={Colors.disabled} />
    </Column>
  ));
