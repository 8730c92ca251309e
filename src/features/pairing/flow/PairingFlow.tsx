import { useState } from 'react';

import { Container, HeaderButton } from '@/components';
import { useTrackOpen } from '@/core/analytics';
import { useProfile } from '@/core/profile';
import { useFeatures } from '@/core/toggles';
import { PhotoUpload } from '@/features/accounts';
import { useParams, useScreenNavigation } from '@/navigation/routes';

import { DeferredLinkingPairing } from './DeferredLinkingPairing';
import type { PairingFlowProps } from './flowProps';
import { OldPairingFlow } from './OldPairingFlow';

/** All pages of pairing, from the welcome to the success. */
export function PairingFlow(props: PairingFlowProps) {
  const { source, canExit, onFinished, showConversation, question, conversationPages } = props;
  const { hasDeferredDeeplinking } = useFeatures();
  const { pairingCode, name, userImg } = useProfile().profile;
  useTrackOpen('pairing_opened', { source });

  // Pages keep their places while the user fills in what they ask for.
  const [known] = useState({ hasName: Boolean(name), hasPhoto: Boolean(userImg) });
  const [firstQuestion, setFirstQuestion] = useState(question);
  if (question && !firstQuestion) setFirstQuestion(question);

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

/** The pairing flow as a modal. */
export function ModalPairingSwiper() {
  const { source } = useParams<'Pairing'>();
  const { goBack } = useScreenNavigation();
  return <PairingFlow canExit source={source} onFinished={goBack} close={goBack} />;
}
