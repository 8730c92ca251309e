import { Button, Column, Filler, Gap, Label, TextInput, type PageProps } from '@/components';
import { useAnalytics } from '@/core/analytics';
import { useTranslation } from '@/core/texts';
import { useOnShare } from '../linking/useOnShare';
import { PairingScreenType } from '../PairingScreenType';
import { HalfColumn } from './HalfColumn';
import { NextHeaderButton } from './NextHeaderButton';
import { Or } from './Or';
import { PairButton } from './PairButton';
import { PartnerCodeField } from './PartnerCodeField';
import { useCopyNotice } from './useCopyNotice';
import { usePartnerCode } from './usePartnerCode';

export type CodePageProps = Partial<PageProps> & {
  /** The user's own code. */
  code?: string;
  /** Leaves without pairing, where that is possible. */
  onNext?: () => void;
};

/** One half for the user's own code, one for the partner's. */
export function PartnerPairing({ code = '', onNext, ...page }: CodePageProps) {
  const t = useTranslation();
  const { track } = useAnalytics();
  const share = useOnShare();
  const showCopied = useCopyNotice();
  const partner = usePartnerCode(page);

  const shareCode = () => {
    void track('pairing_own_code_shared', { pairing_code: code });
    void share(code);
  };

  return (
    <Column inline="f:1">
      <HalfColumn top>
        <Gap top />
        <Label title2Bold center tr="partner-pairing.codes_me_title1" />
        <Filler height={20} />
        <TextInput
          dark
          value={code}
          editable={false}
          copy
          onCopy={showCopied}
          accessibilityLabel={t('partner-pairing.my_code')}
        />
        <Filler height={20} />
        <Button tr="partner-pairing.codes_me_cta" onPress={shareCode} />
      </HalfColumn>
      <HalfColumn>
        <Or />
        <Label title2Bold center tr="partner-pairing.codes_partner_title1" />
        <Filler height={20} />
        <PartnerCodeField code={partner.code} setCode={partner.setCode} onSubmit={partner.pair} />
        <Filler height={20} />
        <PairButton
          tr="partner-pairing.codes_partner_cta"
          loading={partner.isPairing}
          onPress={partner.pair}
        />
      </HalfColumn>
      {onNext ? <NextHeaderButton onPress={onNext} /> : null}
    </Column>
  );
}
PartnerPairing.displayName = PairingScreenType.Pairing;
