import { useState } from 'react';

import { Container, Error as ErrorView, HeaderButton } from '@/components';
import { useTrackOpenOnData } from '@/core/analytics';
import { useDeferredData } from '@/core/invitation';
import { useProfile } from '@/core/profile';
import { useFeatures } from '@/core/toggles';
import { PhotoUpload } from '@/features/accounts';
import { runLater } from '@/lib/utils';
import { useShowErrorAlert } from '@/navigation/alerts';
import { useParams, useScreenNavigation } from '@/navigation/routes';

import { PartnerPairing } from '../code/PartnerPairing';
import { usePairingStatus } from '../linking/usePairingStatus';
import { DeferredLinkingPairing } from './DeferredLinkingPairing';
import { PageSequence, type InnerFlowProps, type PairingFlowProps } from './PageSequence';
import { oldSequence } from './pageSequences';

/** The whole pairing flow, from the introduction to the success page. */
export function PairingFlow(props: PairingFlowProps) {
  const { source, canExit, isVisible = true, onFinished } = props;
  const { showConversation, question, conversationPages } = props;
  const { hasDeferredDeeplinking } = useFeatures();
  const { pairingCode, name, userImg } = useProfile().profile;
  useTrackOpenOnData('pairing_opened', isVisible ? { source } : undefined);

  // Read only once. Otherwise pages would disappear when the user fills in the data that they ask for.
  const [known] = useState({ hasName: Boolean(name), hasPhoto: Boolean(userImg) });
  const [firstQuestion] = useState(question);

  const hasConversation = Boolean(showConversation && conversationPages && firstQuestion);
  const Flow = hasDeferredDeeplinking ? DeferredLinkingPairing : OldPairingFlow;
  const withQuestion = hasConversation && !(hasDeferredDeeplinking && firstQuestion?.hasUserAnswer);

  return (
    <PhotoUpload>
      <Container fill inline="bg:@primaryColorLight">
        <Flow {...props} pairingCode={pairingCode} facts={{ ...known, withQuestion }} />
        {canExit ? <HeaderButton atop right icon="closeIcon" onPress={onFinished} /> : null}
      </Container>
    </PhotoUpload>
  );
}

export function ModalPairingSwiper() {
  const { source } = useParams<'Pairing'>();
  const { goBack } = useScreenNavigation();
  return <PairingFlow canExit source={source} onFinished={goBack} close={goBack} />;
}

/** Pairing by entering a code. */
function OldPairingFlow(flow: InnerFlowProps) {
  const { facts, question, isNewUser = false, isVisible = true, onFinished } = flow;
  const showErrorAlert = useShowErrorAlert();
  const { loading, error, status } = usePairingStatus({
    isOff: !isVisible,
    onFailure: failure => {
      onFinished();
      runLater(() => showErrorAlert({ source: 'pairing', error: failure }), 0);
    },
  });
  const wasInvited = Boolean(useDeferredData().deferredData.partnerPairingCode);
  const [atStart] = useState({ wasInvited, isAnswered: Boolean(question?.hasUserAnswer) });

  const isAnsweredByPartner = Boolean(status?.pairingCompleted && question?.hasPartnerAnswer);
  const [isReceiver, setReceiver] = useState(isAnsweredByPartner);
  if (isAnsweredByPartner && !isReceiver) setReceiver(true);

  if (error) return <ErrorView source="pairing" error={error} goBack={onFinished} />;

  return (
    <PageSequence
      flow={flow}
      names={oldSequence({ ...facts, ...atStart, isNewUser })}
      CodePage={PartnerPairing}
      loading={loading}
      isReceiver={isReceiver}
    />
  );
}
