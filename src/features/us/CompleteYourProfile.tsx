import { useState } from 'react';

import { Column, ImageIcon, Label, Pressable, Row, Button, Card, Lottie } from '@/components';
import { useAnalytics } from '@/core/analytics';
import { useProfile } from '@/core/profile';
import { useTranslation, type TextKey } from '@/core/texts';
import { Colors } from '@/core/theme';
import { usePhotoUpload } from '@/features/accounts';
import { UserAvatar } from '@/features/shared';
import { useModalManager, type ModalOptionProps } from '@/navigation/modals';
import { useScreenNavigation } from '@/navigation/routes';
import profileCompletion from '@assets/animations/profileCompletion.json';

import { ProfileCompletion } from './ProfileCompletion';

interface ItemProps {
  title: TextKey;
  completed: boolean;
  onAdd: () => void;
}

function ProfileItem({ title, completed, onAdd }: ItemProps) {
  const t = useTranslation();
  return (
    <Pressable
      accessibilityLabel={completed ? undefined : `${t('us.checklist_add')}: ${t(title)}`}
      disabled={completed}
      onPress={onAdd}
      inline={`fd:row mt:8 p:12 br:4 ai:center bg:@${completed ? 'primaryColorLighter' : 'light'}`}
    >
      <Label
        callout
        semibold
        tr={title}
        color={completed ? Colors.tertiaryColor : Colors.textColor}
        style={completed && { textDecorationLine: 'line-through' }}
        inline="f:1"
      />
      {completed ? (
        <ImageIcon icon="answersIcon" size={20} color="tertiaryColor" />
      ) : (
        <Label callout semibold tr="us.checklist_add" color={Colors.primaryColor} />
      )}
    </Pressable>
  );
}

function useItems() {
  const { editCouplePhoto, editUserAvatar } = usePhotoUpload();
  const { goToSetAnniversary, goToAboutYouForm, goToAboutYourRelationshipForm } =
    useScreenNavigation();
  return [
    ['coverPhoto', 'us.checklist_add_cover_photo', () => editCouplePhoto('checklist')],
    ['profilePhoto', 'us.checklist_add_profile_photo', () => editUserAvatar('checklist')],
    ['anniversary', 'us.checklist_add_couple_anniversary', () => goToSetAnniversary('checklist')],
    ['personalInformation', 'us.checklist_add_personal_information', () => goToAboutYouForm()],
    [
      'coupleInformation',
      'us.checklist_add_couple_information',
      () => goToAboutYourRelationshipForm(),
    ],
  ] as const;
}

/** Five steps to a complete profile. Removed after the user has seen the celebration. */
export function CompleteYourProfile() {
  const { profileCheckList, confirmProfileChecklist } = useProfile();
  const { isConfirmed, checklist, completionPercentage } = profileCheckList;
  const [isDismissed, setDismissed] = useState(false);
  const items = useItems();
  const { show } = useModalManager();
  const analytics = useAnalytics();
  if (isConfirmed || isDismissed) return null;

  const confirm = async () => {
    await confirmProfileChecklist();
    setDismissed(true);
    analytics.track('profile-checklist_completed');
  };
  const celebrate = (hasFilled: boolean) => {
    if (hasFilled && completionPercentage === 100)
      show(<CelebrationModal onModalClose={() => void confirm()} />);
  };

  return (
    <Column inline="mh:20 mb:20 p:16 br:4 bg:@primaryColorLight">
      <Row inline="ai:center mb:8">
        <ProfileCompletion size={completionPercentage} onCompletion={celebrate} />
        <Label
          title2Bold
          tr="us.checklist_complete_your_profile"
          accessibilityRole="header"
          inline="f:1 ml:16"
        />
      </Row>
      {items.map(([key, title, onAdd]) => (
        <ProfileItem key={key} title={title} completed={checklist[key]} onAdd={onAdd} />
      ))}
    </Column>
  );
}

/** Shown when the profile is complete. `onModalClose` is called however it closes. */
function CelebrationModal(_: ModalOptionProps) {
  const { hide } = useModalManager();
  const { name } = useProfile().profile;
  return (
    <Card inline="p:20">
      <Column inline="as:center w:150 h:150 br:75 bg:@primaryColorLighter @center">
        <UserAvatar isUser size={100} />
        <Lottie once source={profileCompletion} size={64} inline="pos:absolute r:10 b:10" />
      </Column>
      <Label
        title1Bold
        center
        tr="us.checklist_celebration_title"
        accessibilityRole="header"
        inline="mt:20"
      />
      <Label
        body
        center
        colorLight
        tr="us.checklist_celebration_body"
        trOptions={{ name }}
        inline="mt:8 mb:24"
      />
      <Button dark tr="us.checklist_celebration_got_it" onPress={hide} />
    </Card>
  );
}
