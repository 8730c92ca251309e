import { Button, Column, Label, TextInput } from '@/components';
import { useTranslation, type TextKey } from '@/core/texts';

import { CODE_MASK } from '../linking/pairingRules';

/** How far the circle extends into each half. */
export const OR_HEIGHT = 37;

/** A circle with the word "or", on the border between the two ways to pair. */
export const Or = () => (
  <Column inline="pos:absolute t:-37 l:0 r:0 h:74 z:1 ai:center" style={{ pointerEvents: 'none' }}>
    <Column inline="@center w:74 h:74 br:37 bg:@light">
      <Column inline="@center w:50 h:50 br:25 bg:@primaryColorLight">
        <Label callout tr="partner-pairing.or" />
      </Column>
    </Column>
  </Column>
);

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

interface PairButtonProps {
  tr: TextKey;
  loading: boolean;
  onPress: () => void;
}

export const PairButton = (props: PairButtonProps) => (
  <Button white noShadow {...props} inline="w:100% bw:1 bc:@primaryColor" />
);
