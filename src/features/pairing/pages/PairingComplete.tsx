import { Button, Column, Lottie, type PageProps } from '@/components';
import { useAwaitPartnerName, useCurrentPairing } from '@/core/profile';
import { Colors, useViewport } from '@/core/theme';
import { UserAvatars } from '@/features/shared/avatars/UserAvatars';
import confetti from '@assets/animations/confetti.json';
import halves from '@assets/animations/halves.json';

import { PairingScreenType } from '../flow/pageSequences';
import { PartnerPage } from './PairingPage';

type Props = Partial<PageProps> & { showNext?: boolean };

/** The success page, with two halves of a heart that join, and confetti. */
export function PairingComplete({ next, showNext, isVisible = true }: Props) {
  useAwaitPartnerName();
  const { partnerName } = useCurrentPairing();
  const { width, height } = useViewport();
  return (
    <PartnerPage
      celebration={
        isVisible ? (
          <Lottie
            once
            source={confetti}
            inline="pos:absolute b:0 l:0"
            style={{ width, height: (width * 667) / 375 }}
          />
        ) : null
      }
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
      <Column inline="ai:center">
        {/* On a low screen the button below must still be in sight. */}
        <Column inline="ar:1.17" style={{ width: Math.min(230, Math.max(80, height / 2 - 190)) }}>
          {isVisible ? <Lottie loop source={halves} inline="@fill" /> : null}
        </Column>
        <UserAvatars
          showMe
          showPartner
          size={70}
          borderColor={Colors.primaryColorLight}
          inline="mt:16"
        />
      </Column>
    </PartnerPage>
  );
}
PairingComplete.displayName = PairingScreenType.Complete;
