import { useState } from 'react';

import {
  Button,
  Card,
  Column,
  ImageIcon,
  Label,
  Pressable,
  RadioButton,
  ScrollView,
} from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { useModalManager, type ModalOptionProps } from '@/navigation/modals';
import { UnpairReason } from '@contract/pairing';

const OFFERED = Object.values(UnpairReason).filter(reason => reason !== 'unknown');

interface Props extends ModalOptionProps {
  confirm: (reason: UnpairReason) => Promise<void>;
}

/** Asks for the reason before the couple parts; none is needed. */
export function ConfirmUnpair({ confirm }: Props) {
  const { hide } = useModalManager();
  const { partnerName } = useCurrentPairing();
  const [chosen, choose] = useState<UnpairReason>(UnpairReason.unknown);
  const [isBusy, setBusy] = useState(false);
  const part = async () => {
    setBusy(true);
    await confirm(chosen);
    hide();
  };
  return (
    <Card inline="mxh:100%">
      <ScrollView contentContainerStyle={{ padding: 20 }}>
        <Label
          title2Bold
          tr="profile.unpair_popup_title"
          trOptions={{ partner_name: partnerName }}
          accessibilityRole="header"
          inline="mr:40"
        />
        <Label body tr="profile.unpair_popup_body" inline="mt:10 mb:20" />
        <Label bodyBold tr="profile.unpair_reason_title" inline="mb:10" />
        {OFFERED.map(reason => {
          const isChosen = reason === chosen;
          return (
            <Pressable
              key={reason}
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => choose(reason)}
              inline={`fd:row ai:center mnh:60 mb:10 ph:16 pv:10 br:4 ${
                isChosen ? 'bw:2 bc:@primaryColor bg:@primaryColorLighter' : 'bg:@light @lowShadow'
              }`}
            >
              <RadioButton isChecked={isChosen} />
              <Label callout tr={`profile.unpair_reason.${reason}`} inline="f:1 ml:16" />
            </Pressable>
          );
        })}
        <Button
          highlight
          tr="profile.unpair_popup_cta2"
          loading={isBusy}
          inline="mt:10"
          onPress={() => void part()}
        />
      </ScrollView>
      <Column inline="pos:absolute t:16 r:16">
        <ImageIcon icon="closeIcon" hitSlop={20} onPress={hide} />
      </Column>
    </Card>
  );
}
