import { useState } from 'react';

import { Button, Card, Column, ImageIcon, Label, Row, Separator, TextInput } from '@/components';
import { useEmailValidator } from '@/core/hooks';
import { useSettings } from '@/core/settings';
import { useTranslation } from '@/core/texts';
import { useModalManager } from '@/navigation/modals';

/** Asks users without an account where the help centre can reach them. */
export function EmailModal({ onSaved }: { onSaved: () => void }) {
  const t = useTranslation();
  const { hide } = useModalManager();
  const { saveSettings } = useSettings();
  const [email, setEmail] = useState('');
  const isValid = useEmailValidator(email);

  const save = async () => {
    await saveSettings({ zendeskEmail: email });
    hide();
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
