import { Button, Column, OnboardingScreen, type PageProps } from '@/components';
import { useFeatures } from '@/core/toggles';
import {
  AndroidNotification,
  IosNotification,
  LoadingGradient,
  NotificationsBackground,
} from '@/features/shared/onboardingKit';
import { android } from '@/lib/config';
import { useModalManager } from '@/navigation/modals';

import { DismissConfirmationModal } from './DismissConfirmationModal';
import { useAskPermission } from './useAskPermission';

/** Says what notifications are good for, and asks for them. */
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
