import { memo } from 'react';

import { Button, Card, Column, ImageBackground, ImageIcon, Label } from '@/components';
import { ImageSources } from '@/components/pictures';
import { useSettings } from '@/core/settings';
import { useModalManager, type ModalOptionProps } from '@/navigation/modals';

/** Asks the user to update the app, after a push that this version doesn't support. */
export const UnsupportedModal = memo(function UnsupportedModal({
  onPress,
}: ModalOptionProps & { onPress: () => void }) {
  const { hide } = useModalManager();
  const { saveSettings } = useSettings();
  const close = () => {
    hide();
    saveSettings({ showUnsupportedModal: false });
  };
  return (
    <Card inline="ov:hidden">
      <Column inline="w:100% ar:1.6">
        <ImageBackground source={ImageSources.UNSUPPORTED} />
      </Column>
      <Column inline="p:20">
        <Label title1 center tr="notification-screen.unsupported_title" inline="mb:8" />
        <Label
          body
          colorLight
          center
          tr="notification-screen.unsupported_subtitle"
          inline="mb:24"
        />
        <Button dark tr="notification-screen.unsupported_cta" onPress={onPress} />
      </Column>
      <ImageIcon icon="closeIcon" size={24} inline="pos:absolute t:12 r:12" onPress={close} />
    </Card>
  );
});
