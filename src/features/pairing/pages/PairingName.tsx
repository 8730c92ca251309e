import { useEffect, useRef } from 'react';
import { Keyboard, type TextInput as PlatformTextInput } from 'react-native';

import { Button, Column, TextInput, type PageProps } from '@/components';
import { useTask } from '@/core/hooks';
import { isUsableName, NameLength } from '@/core/profile';
import { useTranslation } from '@/core/texts';

import { PairingScreenType } from '../flow/pageSequences';
import { usePairingInit } from '../linking/usePairingInit';
import { usePairingDraft } from '../usePairingDraft';
import { PairingPage } from './PairingPage';

/** Opening the keyboard while the page slides in would make the animation stutter. */
const ARRIVAL_MS = 350;

export function PairingName({ isVisible, next }: Partial<PageProps>) {
  const t = useTranslation();
  const field = useRef<PlatformTextInput>(null);
  useEffect(() => {
    if (!isVisible) return undefined;
    const timer = setTimeout(() => field.current?.focus(), ARRIVAL_MS);
    return () => clearTimeout(timer);
  }, [isVisible]);
  const [name, setName] = usePairingDraft('name');
  const { saveName } = usePairingInit();
  const { running, run } = useTask<'name'>();

  const save = () =>
    run('name', async () => {
      Keyboard.dismiss();
      if (name) await saveName(name);
      next?.();
    });

  return (
    <PairingPage
      titleTr="partner-pairing.name_title"
      descriptionTr="partner-pairing.name_subtitle"
      footer={
        <Button
          tr="partner-pairing.name_cta"
          loading={Boolean(running)}
          disabled={!isUsableName(name)}
          onPress={save}
        />
      }
    >
      <Column inline="mh:20">
        <TextInput
          ref={field}
          large
          value={name}
          onChangeText={setName}
          placeholder={t('partner-pairing.name_placeholder')}
          maxLength={NameLength.Longest}
          autoComplete="given-name"
          textContentType="givenName"
          returnKeyType="done"
          onSubmitEditing={() => isUsableName(name) && void save()}
        />
      </Column>
    </PairingPage>
  );
}
PairingName.displayName = PairingScreenType.Name;
