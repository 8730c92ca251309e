import { Button, Column, Container, Filler, Gap, Label, type PageProps } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { Colors } from '@/core/theme';
import { UserAvatars } from '@/features/shared/avatars/UserAvatars';
import { PairingScreenType } from '../PairingScreenType';

type Props = Partial<PageProps> & { showNext?: boolean };

export function PairingComplete({ next, showNext }: Props) {
  const { partnerName } = useCurrentPairing();
  return (
    <Container fill inline="ph:20 bg:@primaryColorLight">
      <Column inline="f:1 jc:center">
        <Label
          title1Bold
          center
          accessibilityRole="header"
          tr="partner-pairing.success_free_popup_title"
          trOptions={{ partner_name: partnerName }}
        />
        <Filler height={40} />
        <UserAvatars showMe showPartner size={70} borderColor={Colors.primaryColorLight} />
        <Filler height={40} />
        <Label body center tr="partner-pairing.success_free_popup_body" />
      </Column>
      <Button
        tr={showNext ? 'partner-pairing.twained_cta' : 'partner-pairing.success_free_popup_cta'}
        onPress={() => next?.()}
      />
      <Gap bottom />
    </Container>
  );
}
PairingComplete.displayName = PairingScreenType.Complete;
