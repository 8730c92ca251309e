import { TextInput } from '@/components';
import { useTranslation } from '@/core/texts';

import { CODE_MASK } from '../linking/pairingCode';

interface Props {
  code: string;
  setCode: (code: string) => void;
  onSubmit: () => void;
}

export function PartnerCodeField({ code, setCode, onSubmit }: Props) {
  const t = useTranslation();
  return (
    <TextInput
      dark
      mask={CODE_MASK}
      value={code}
      onChangeText={setCode}
      placeholder={t('partner-pairing.codes_partner_placeholder')}
      autoCapitalize="characters"
      autoCorrect={false}
      autoComplete="off"
      returnKeyType="done"
      onSubmitEditing={onSubmit}
    />
  );
}
