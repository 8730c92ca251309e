import { useEffect } from 'react';

import {
  Button,
  Card,
  Column,
  CopyButton,
  Filler,
  Footer,
  KeyboardAvoidingView,
  Label,
  OnboardingScreen,
  Pressable,
  Row,
  ScrollView,
} from '@/components';
import { useAnalytics } from '@/core/analytics';
import { useShowIOSConsent } from '@/core/consent';
import { useClipboard } from '@/core/hooks';
import { Colors } from '@/core/theme';

import { useCopyNotice } from '../linking/useCopyNotice';
import { useOnShare } from '../linking/useOnShare';
import { Or, PairButton, PartnerCodeField } from './PartnerCodeField';
import type { CodePageProps } from './PartnerPairing';
import { usePartnerCode } from './usePartnerCode';

/** Shows the user's own code, to copy or share. */
function InviteCard({ code = '' }: { code?: string }) {
  const analytics = useAnalytics();
  const { setClipboard } = useClipboard();
  const share = useOnShare();
  const showCopied = useCopyNotice();

  const copy = async () => {
    if (await setClipboard(code)) showCopied();
  };
  const shareCode = () => {
    if (!code) return;
    void analytics.track('pairing_own_code_shared');
    void share(code);
  };

  return (
    <Card inline="p:20">
      <Label headline center tr="partner-pairing.test_option_1_title" />
      <Row inline="jc:center mv:20">
        <Label body tr="partner-pairing.my_code" />
        <Pressable onPress={copy} hitSlop={10} inline="mh:8">
          <Label bodyBold color={Colors.primaryColor}>
            {code}
          </Label>
        </Pressable>
        <CopyButton value={code} color="primaryColor" onCopy={showCopied} />
      </Row>
      <Button tr="partner-pairing.test_option_1_cta" onPress={shareCode} inline="w:100%" />
    </Card>
  );
}

type Props = Pick<ReturnType<typeof usePartnerCode>, 'code' | 'setCode' | 'isPairing' | 'pair'>;

/** The input for the partner's code. */
const CodeCard = ({ code, setCode, isPairing, pair }: Props) => (
  <Card inline="p:20 pt:40">
    <Or />
    <Label headline center tr="partner-pairing.test_option_2_title" />
    <Filler height={20} />
    <PartnerCodeField code={code} setCode={setCode} onSubmit={pair} />
    <Filler height={20} />
    <PairButton tr="partner-pairing.test_option_2_cta" loading={isPairing} onPress={pair} />
  </Card>
);

/** A card for inviting the partner, one for the partner's code. */
export function NewPartnerPairing({ code, onNext, isVisible, next }: CodePageProps) {
  const partner = usePartnerCode({ isVisible, next });
  const showConsent = useShowIOSConsent();
  useEffect(() => {
    if (isVisible) void showConsent();
  }, [isVisible, showConsent]);

  return (
    <KeyboardAvoidingView behavior="padding" inline="f:1">
      <ScrollView bounces={false}>
        <OnboardingScreen
          titleTr="partner-pairing.welcome_title"
          descriptionTr="partner-pairing.welcome_body"
          skipTr={
            onNext && (partner.isComplete ? 'partner-pairing.codes_next_cta' : 'interests.skip_cta')
          }
          onSkip={partner.isComplete ? partner.pair : onNext}
        />
        <Column inline="ph:20 bg:@primaryColorLight">
          <InviteCard code={code} />
          <Filler height={50} />
          <CodeCard {...partner} />
        </Column>
        <Footer />
      </ScrollView>
    </KeyboardAvoidingView>
  );
}
