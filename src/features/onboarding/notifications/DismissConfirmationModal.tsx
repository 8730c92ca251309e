import { Button, Card, CroppedImage, Label } from '@/components';
import { ImageSources } from '@/components/pictures';

interface Props {
  onAccept: () => void;
  onDismiss: () => void;
}

/** Asks once more when the user is about to skip notifications. */
export const DismissConfirmationModal = ({ onAccept, onDismiss }: Props) => (
  <Card inline="p:20">
    <CroppedImage
      source={ImageSources.NOTIFICATION_ASSET}
      aspectRatio={1.14}
      width="auto"
      inline="h:150 as:center mb:20"
    />
    <Label
      title2Bold
      center
      tr="notification-screen.skip_screen_title"
      accessibilityRole="header"
    />
    <Label body center tr="notification-screen.skip_screen_description" inline="mt:10 mb:20" />
    <Button dark tr="notification-screen.skip_screen_CTA_allow" onPress={onAccept} />
    <Button
      transparentDark
      tr="notification-screen.skip_screen_CTA_no"
      onPress={onDismiss}
      inline="mt:10"
    />
  </Card>
);
