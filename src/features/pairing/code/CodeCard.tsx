import { Card, Filler, Label } from '@/components';

import { Or } from './Or';
import { PairButton } from './PairButton';
import { PartnerCodeField } from './PartnerCodeField';
import type { usePartnerCode } from './usePartnerCode';

type Props = Pick<ReturnType<typeof usePartnerCode>, 'code' | 'setCode' | 'isPairing' | 'pair'>;

/** Takes the partner's code. */
export const CodeCard = ({ code, setCode, isPairing, pair }: Props) => (
  <Card inline="p:20 pt:40">
    <Or />
    <Label headline center tr="partner-pairing.test_option_2_title" />
    <Filler height={20} />
    <PartnerCodeField code={code} setCode={setCode} onSubmit={pair} />
    <Filler height={20} />
    <PairButton tr="partner-pairing.test_option_2_cta" loading={isPairing} onPress={pair} />
  </Card>
);
