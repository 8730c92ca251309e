import { Button, Card, Column, Label, Lottie } from '@/components';
import { Animations } from '@/components/animations';
import { useProfile } from '@/core/profile';
import { UserAvatar } from '@/features/shared';
import { useModalManager, type ModalOptionProps } from '@/navigation/modals';

/** Congratulates on a complete profile; however it closes, `onModalClose` follows. */
export function CelebrationModal(_: ModalOptionProps) {
  const { hide } = useModalManager();
  const { name } = useProfile().profile;
  return (
    <Card inline="p:20">
      <Column inline="as:center w:150 h:150 br:75 bg:@primaryColorLighter @center">
        <UserAvatar isUser size={100} />
        <Lottie
          once
          source={Animations.profileCompletion()}
          size={64}
          inline="pos:absolute r:10 b:10"
        />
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
