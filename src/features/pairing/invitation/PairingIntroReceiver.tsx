import { Button } from '@/components';
import { useAnalytics } from '@/core/analytics';
import { useTask } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';
import { UserAvatar } from '@/features/shared/avatars/UserAvatar';
import { useShowErrorAlert } from '@/navigation/alerts';
import type { ProfileOfCode } from '@contract/profileRequests';

import { usePairOrShowError } from '../linking/usePairOrShowError';
import { PartnerPage } from '../pages/PairingPage';

export interface InvitationProps {
  /** The code from the invitation. */
  pairingCode: string;
  onTwained: () => void;
  onPairWithSomeoneElse: () => void;
  /** The user has a partner already, so there is nothing to accept. */
  onHasPartner: () => void;
}

type ReceiverProps = InvitationProps & { partnerProfile: ProfileOfCode };

/** Asks whether to accept the partner's invitation. */
export function PairingIntroReceiver({
  partnerProfile,
  pairingCode,
  onTwained,
  onPairWithSomeoneElse,
  onHasPartner,
}: ReceiverProps) {
  const t = useTranslation();
  const analytics = useAnalytics();
  const pairOrShowError = usePairOrShowError();
  const showErrorAlert = useShowErrorAlert();
  const { running, run } = useTask<'accept'>();
  const partnerName = partnerProfile.name || t('misc.placeholder_partner');
  const isBusy = Boolean(running);

  const accept = () =>
    run('accept', async () => {
      const result = await pairOrShowError(partnerProfile.pairingCode, pairingCode, 'link');
      if (!result.completed) return;
      // The user turned out to have another partner, so the invitation has failed.
      if (result.knownPartner && result.knownPartner !== partnerProfile.name) {
        showErrorAlert({ source: 'pairing' });
        onHasPartner();
        return;
      }
      void analytics.track('pairing_automatic');
      onTwained();
    });
  const decline = () => {
    onPairWithSomeoneElse();
    void analytics.track('pairing_rejected');
  };

  return (
    <PartnerPage
      titleTr="partner-pairing.pairing_request_title"
      trOptions={{ partnerName }}
      bodyTr="partner-pairing.pairing_request_description"
      footer={
        <>
          <Button
            transparent
            textColor={Colors.primaryColor}
            disabled={isBusy}
            tr="partner-pairing.pairing_request_pair_elsewhere_cta"
            onPress={decline}
          />
          <Button
            loading={isBusy}
            tr="partner-pairing.pairing_request_pairing_cta"
            trOptions={{ partnerName }}
            onPress={accept}
          />
        </>
      }
    >
      <UserAvatar
        size={70}
        name={partnerName}
        sourceImg={partnerProfile.userImg}
        inline="as:center"
      />
    </PartnerPage>
  );
}
