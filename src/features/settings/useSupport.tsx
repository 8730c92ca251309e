import { useState } from 'react';

import { Button, Card, Column, ImageIcon, Label, Row, Separator, TextInput } from '@/components';
import { useZendesk } from '@/core/helpCentre';
import { useEmailValidator } from '@/core/hooks';
import { useProfile } from '@/core/profile';
import { useSettings } from '@/core/settings';
import { useTranslation } from '@/core/texts';
import { runLater } from '@/lib/utils';
import { useModalManager } from '@/navigation/modals';

/** Opens the help centre. Users without an e-mail address are asked for one first. */
export function useSupport() {
  const openHelpCentre = useZendesk();
  const { hasAccount } = useProfile().profile;
  const { zendeskEmail } = useSettings().settings;
  const { show } = useModalManager();

  return () => {
    if (hasAccount || zendeskEmail) return void openHelpCentre();
    // Give the help centre time to receive the new address.
    return void show(<EmailModal onSaved={() => void runLater(() => openHelpCentre(), 500)} />);
  };
}

/**
 * Asks users without an account for an address at which the help centre can reach them. It stays open until the user
 * closes it.
 */
function EmailModal({ onSaved }: { onSaved: () => void }) {
  const t = useTranslation();
  const { hide } = useModalManager();
  const { saveSettings } = useSettings();
  const [email, setEmail] = useState('');
  const isValid = useEmailValidator(email);

  const save = async () => {
    await saveSettings({ zendeskEmail: email });
    onSaved();
  };
  return (
    <Card inline="pb:20">
      <Row inline="p:20 ai:center">
        <Label headline center tr="settings.email_title" inline="f:1" accessibilityRole="header" />
        <ImageIcon icon="closeIcon" onPress={hide} />
      </Row>
      <Separator />
      <Column inline="p:20">
        <TextInput
          value={email}
          onChangeText={setEmail}
          maxLength={50}
          placeholder={t('settings.email_placeholder')}
          autoCapitalize="none"
          keyboardType="email-address"
          textContentType="emailAddress"
          autoComplete="email"
        />
      </Column>
      <Button
        dark
        tr="settings.email_cta"
        disabled={!isValid}
        inline="mh:20"
        onPress={() => void save()}
      />
    </Card>
  );
}
