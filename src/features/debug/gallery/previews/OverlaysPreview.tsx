import { useState } from 'react';

import {
  Backdrop,
  BottomSheet,
  Button,
  Column,
  Label,
  Modal,
  ModalSheet,
  Row,
  ScrollView,
} from '@/components';

import { Specimen } from './Specimen';

type Overlay = 'BottomSheet' | 'Modal' | 'ModalSheet';
const overlays: Overlay[] = ['BottomSheet', 'Modal', 'ModalSheet'];

export function OverlaysPreview() {
  const [open, setOpen] = useState<Overlay>();
  const [isDimmed, setDimmed] = useState(false);
  const close = () => setOpen(undefined);

  return (
    <ScrollView inline="pv:20">
      {overlays.map(overlay => (
        <Specimen key={overlay} name={overlay} inline="ph:20">
          <Button onPress={() => setOpen(overlay)}>{`Open ${overlay}`}</Button>
        </Specimen>
      ))}
      <Specimen name="Backdrop" inline="ph:20">
        <Row between>
          <Button short onPress={() => setDimmed(!isDimmed)}>
            {isDimmed ? 'Clear' : 'Dim'}
          </Button>
          <Column inline="p:20 bg:@secondaryColor">
            <Label body>Below</Label>
            <Backdrop visible={isDimmed} />
          </Column>
        </Row>
      </Specimen>
      <BottomSheet
        title="sharing.share_generic_cta"
        expanded={open === 'BottomSheet'}
        onDismiss={close}
      >
        <Column inline="p:20">
          <Label body tr="sharing.share_answers_cta" />
        </Column>
      </BottomSheet>
      <Modal visible={open === 'Modal'} onDismiss={close}>
        <Column inline="p:20 br:10 bg:@light">
          <Label body tr="sharing.share_answers_cta" />
        </Column>
      </Modal>
      <ModalSheet swipeDownToDismiss expanded={open === 'ModalSheet'} dismiss={close}>
        <Label body tr="sharing.share_answers_cta" />
      </ModalSheet>
    </ScrollView>
  );
}
