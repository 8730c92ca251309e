import type { ReactNode } from 'react';

import { Button, Card, Filler, ImageIcon, Label, LinkLabel, Modal } from '@/components';
import { useTranslation, type TextKey } from '@/core/texts';
import { Colors } from '@/core/theme';
import { useScreenNavigation } from '@/navigation/routes';

import type { Preferences } from './usePreferences';

interface BaseProps {
  visible: boolean;
  dismiss: () => void;
  title: TextKey;
  description: TextKey;
  /** Shown at the end of the description. */
  descriptionLink?: ReactNode;
  children: ReactNode;
}

function BaseModal({ visible, dismiss, title, description, descriptionLink, children }: BaseProps) {
  const t = useTranslation();
  return (
    <Modal visible={visible} onDismiss={() => visible && dismiss()} accessibilityLabel={t(title)}>
      <Card inline="mh:16 p:20">
        <Label title2Bold accessibilityRole="header" tr={title} inline="mr:30" />
        <Label body colorLight inline="mt:16">
          {t(description)}
          {descriptionLink}
        </Label>
        <Filler height={24} />
        {children}
      </Card>
    </Modal>
  );
}

/** Asks for the consent that is required for sensitive topics. */
export function ConversationPreferencesConsentModal({ preferences }: { preferences: Preferences }) {
  const { goToPrivacy } = useScreenNavigation();
  const { isAskingConsent, endAsking, save, isSaving } = preferences;
  const openPrivacy = () => {
    endAsking();
    goToPrivacy();
  };
  return (
    <BaseModal
      visible={isAskingConsent}
      dismiss={endAsking}
      title="preferences.consent_modal_title"
      description="preferences.consent_modal_description"
      descriptionLink={
        <LinkLabel tr="preferences.consent_modal_privacy_link" onPress={openPrivacy} />
      }
    >
      <Button dark tr="preferences.consent_modal_cta" loading={isSaving} onPress={save} />
      <Button
        transparent
        textColor={Colors.textColor}
        tr="preferences.consent_modal_edit_cta"
        disabled={isSaving}
        onPress={endAsking}
      />
      <ImageIcon icon="closeIcon" onPress={endAsking} inline="pos:absolute t:20 r:20" />
    </BaseModal>
  );
}

/** Explains what the chosen topics are used for. */
export const ConversationPreferencesModal = (props: Pick<BaseProps, 'visible' | 'dismiss'>) => (
  <BaseModal
    {...props}
    title="preferences.settings_modal_title"
    description="preferences.settings_modal_description"
  >
    <Button dark tr="preferences.settings_modal_cta" onPress={props.dismiss} />
  </BaseModal>
);
