import { useRef, useState } from 'react';

import {
  Button,
  Card,
  Column,
  CroppedImage,
  Label,
  OnboardingScreen,
  type PageProps,
} from '@/components';
import { ImageSources } from '@/components/pictures';
import { logError } from '@/core/logging';
import { customerMessages } from '@/core/messaging';
import { usePushNotificationPermissions } from '@/core/notifications';
import { useFeatures } from '@/core/toggles';
import {
  AndroidNotification,
  IosNotification,
  LoadingGradient,
  NotificationsBackground,
} from '@/features/shared/onboardingKit';
import { android } from '@/lib/config';
import { useModalManager } from '@/navigation/modals';

/** Asks for the permission once and then continues, whatever the result. */
function useAskPermission(next: () => void) {
  const { hasBrazeSdk } = useFeatures();
  const { requestPermissions } = usePushNotificationPermissions();
  const hasAsked = useRef(false);
  const [isRequesting, setRequesting] = useState(false);

  const ask = async () => {
    if (hasAsked.current) return;
    hasAsked.current = true;
    // Never reset, because the page is left afterwards.
    setRequesting(true);
    try {
      const isGranted = await requestPermissions('onboarding');
      if (isGranted && hasBrazeSdk) customerMessages.setPushNotificationStatus('optedin');
    } catch (error) {
      logError(error, 'Could not ask for notifications');
    }
    next();
  };

  return { isRequesting, ask };
}

/** Explains what notifications are for and asks for the permission. */
export function EnableNotifications({ next }: Pick<PageProps, 'next'>) {
  const { hasConfirmationOnSkippingNotifications } = useFeatures();
  const { show, hide } = useModalManager();
  const { isRequesting, ask } = useAskPermission(next);
  const Notification = android() ? AndroidNotification : IosNotification;

  const confirmSkipping = () =>
    show(
      <DismissConfirmationModal
        onAccept={() => void ask().then(hide)}
        onDismiss={() => {
          hide();
          next();
        }}
      />,
    );

  return (
    <Column inline="f:1 bg:@primaryColorLight">
      <OnboardingScreen
        titleTr="onboarding.notifications_title2"
        descriptionTr="onboarding.notifications_subtitle2"
        skipTr="interests.skip_cta"
        onSkip={hasConfirmationOnSkippingNotifications ? confirmSkipping : next}
      >
        <Column inline="mh:20">
          <Notification />
        </Column>
        <NotificationsBackground />
        <Button
          below
          testID="onboarding_notifications_request_cta"
          tr="onboarding.notifications_notification2_cta1"
          onPress={ask}
          inline="pos:absolute l:20 r:20 b:0"
        />
      </OnboardingScreen>
      {isRequesting ? <LoadingGradient /> : null}
    </Column>
  );
}
EnableNotifications.displayName = 'OnboardingNotifications';

interface DismissConfirmationProps {
  onAccept: () => void;
  onDismiss: () => void;
}

/** Asks for confirmation if the user wants to skip notifications. */
const DismissConfirmationModal = ({ onAccept, onDismiss }: DismissConfirmationProps) => (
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
