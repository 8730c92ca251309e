import { Container, Filler, IconButton, ScrollView, TextPicker, Toolbar } from '@/components';
import { useCurrentPairing, useProfile } from '@/core/profile';
import { useTranslatedOptions } from '@/features/accounts';
import { useUnpair } from '@/features/pairing';
import { useShowErrorAlert } from '@/navigation/alerts';
import { useModalManager } from '@/navigation/modals';
import { useScreenNavigation } from '@/navigation/routes';
import type { UnpairReason } from '@contract/pairing';

import { ConfirmUnpair } from './ConfirmUnpair';

/** The couple's answers, each changed on its own, and the way to part. */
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
