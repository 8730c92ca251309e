import { useState } from 'react';

import {
  Container,
  Filler,
  IconButton,
  ScrollView,
  TextPicker,
  Toolbar,
  Button,
  Card,
  Column,
  ImageIcon,
  Label,
  Pressable,
  RadioButton,
} from '@/components';
import { useCurrentPairing, useProfile } from '@/core/profile';
import { useTranslation } from '@/core/texts';
import { useTranslatedOptions } from '@/features/accounts';
import { useUnpair } from '@/features/pairing';
import { useShowErrorAlert } from '@/navigation/alerts';
import { useModalManager, type ModalOptionProps } from '@/navigation/modals';
import { useScreenNavigation } from '@/navigation/routes';
import { UnpairReason } from '@contract/pairing';

/** The couple's data, with each field changed separately, and a button to end the pairing. */
export function AboutYourRelationship() {
  const { dismiss } = useScreenNavigation();
  const { isTwained } = useCurrentPairing();
  const { profile, updateLiveTogether, updateMarried, updateChildren } = useProfile();
  const { livingOptions, marriedOptions, childrenOptions } = useTranslatedOptions();
  const { liveTogether, married, children } = profile.userInfo?.aboutYourRelationship ?? {};
  const showErrorAlert = useShowErrorAlert();
  const unpair = useUnpair();
  const { show } = useModalManager();

  const picker = <Value,>(
    options: { text: string; value: Value }[],
    current: Value | undefined,
    update: (value: Value) => Promise<boolean>,
  ) => {
    const selected = options.findIndex(({ value }) => value === current);
    return {
      options: options.map(({ text }) => text),
      selected: selected === -1 ? undefined : selected,
      onSelected: async (index: number) => {
        const option = options[index];
        if (option && !(await update(option.value)))
          showErrorAlert({ source: 'about_your_relationship' });
      },
    };
  };

  const part = async (reason: UnpairReason) => {
    if (!(await unpair(reason))) showErrorAlert({ source: 'unpairing' });
  };
  const askToUnpair = () => show(<ConfirmUnpair modalInline="m:20" confirm={part} />);

  return (
    <Container fill>
      <Toolbar tr="settings.about_your_relationship" back={dismiss} />
      <ScrollView>
        <TextPicker
          title="settings.about_your_relationship_living-arrangement_question"
          {...picker(livingOptions, liveTogether, updateLiveTogether)}
        />
        <TextPicker
          title="settings.about_your_relationship_married_question"
          {...picker(marriedOptions, married, updateMarried)}
        />
        <TextPicker
          title="settings.about_your_relationship_children_question"
          {...picker(childrenOptions, children, updateChildren)}
        />
        <Filler height={30} />
        {isTwained ? <IconButton tr="settings.unpair" onPress={askToUnpair} /> : null}
      </ScrollView>
    </Container>
  );
}

const OFFERED = Object.values(UnpairReason).filter(reason => reason !== 'unknown');

interface Props extends ModalOptionProps {
  confirm: (reason: UnpairReason) => Promise<void>;
}

/** Asks for confirmation before the pairing ends, and for an optional reason. */
function ConfirmUnpair({ confirm }: Props) {
  const t = useTranslation();
  const { hide } = useModalManager();
  // Read only once: the profile loses the name before the dialog closes.
  const pairing = useCurrentPairing();
  const [partnerName] = useState(pairing.partnerName);
  const [chosen, choose] = useState<UnpairReason>(UnpairReason.unknown);
  const [isBusy, setBusy] = useState(false);
  const part = async () => {
    setBusy(true);
    await confirm(chosen);
    hide();
  };
  return (
    <Card inline="mxh:100%">
      <Column inline="as:flex-end pt:16 ph:16 pb:4">
        <ImageIcon icon="closeIcon" hitSlop={20} onPress={hide} />
      </Column>
      <ScrollView contentContainerStyle={{ padding: 20, paddingTop: 0 }}>
        <Label
          title2Bold
          tr="profile.unpair_popup_title"
          trOptions={{ partner_name: partnerName }}
          accessibilityRole="header"
        />
        <Label body tr="profile.unpair_popup_body" inline="mt:10 mb:20" />
        <Label bodyBold tr="profile.unpair_reason_title" inline="mb:10" />
        <Column role="radiogroup" aria-label={t('profile.unpair_reason_title')}>
          {OFFERED.map(reason => {
            const isChosen = reason === chosen;
            return (
              <Pressable
                key={reason}
                accessibilityRole="radio"
                aria-checked={isChosen}
                onPress={() => choose(reason)}
                inline={`fd:row ai:center mnh:60 mb:10 ph:16 pv:10 br:4 ${
                  isChosen
                    ? 'bw:2 bc:@primaryColor bg:@primaryColorLighter'
                    : 'bg:@light @lowShadow'
                }`}
              >
                <RadioButton isChecked={isChosen} />
                <Label callout tr={`profile.unpair_reason.${reason}`} inline="f:1 ml:16" />
              </Pressable>
            );
          })}
        </Column>
        <Button
          highlight
          tr="profile.unpair_popup_cta2"
          loading={isBusy}
          inline="mt:10"
          onPress={() => void part()}
        />
      </ScrollView>
    </Card>
  );
}
