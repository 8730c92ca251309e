import { Button, type PageProps } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { Colors } from '@/core/theme';
import { UserAvatars } from '@/features/shared/avatars/UserAvatars';

import { PairingScreenType } from '../PairingScreenType';
import { PartnerPage } from './PartnerPage';

type Props = Partial<PageProps> & { showNext?: boolean };

export function PairingComplete({ next, showNext }: Props) {
  const { partnerName } = useCurrentPairing();
  return (
    <PartnerPage
      titleTr="partner-pairing.success_free_popup_title"
      trOptions={{ partner_name: partnerName }}
      bodyTr="partner-pairing.success_free_popup_body"
      footer={
        <Button
          tr={showNext ? 'partner-pairing.twained_cta' : 'partner-pairing.success_free_popup_cta'}
          onPress={() => next?.()}
        />
      }
    >
      <UserAvatars showMe showPartner size={70} borderColor={Colors.primaryColorLight} />
    </PartnerPage>
  );
}
PairingComplete.displayName = PairingScreenType.Complete;
