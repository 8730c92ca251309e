import type { ReactNode } from 'react';

import {
  Button,
  Column,
  Filler,
  Footer,
  KeyboardAvoidingView,
  Label,
  Pressable,
  ScrollView,
  TextInput,
  type PageProps,
} from '@/components';
import { useAnalytics } from '@/core/analytics';
import { useTranslation } from '@/core/texts';
import { Colors, parseInline, useSafeDimensions, type Palette } from '@/core/theme';
import { TopGap } from '@/features/shared/onboardingKit';
import { android, ios } from '@/lib/config';

import { PairingScreenType } from '../flow/pageSequences';
import { useCopyNotice } from '../linking/useCopyNotice';
import { useOnShare } from '../linking/useOnShare';
import { Or, OR_HEIGHT, PairButton, PartnerCodeField } from './PartnerCodeField';
import { usePartnerCode } from './usePartnerCode';

export type CodePageProps = Partial<PageProps> & {
  /** The user's own code. */
  code?: string;
  /** Continues without pairing; undefined if that isn't possible. */
  onNext?: () => void;
};

/** One half for the user's own code, one for the partner's. */
export function PartnerPairing({ code = '', onNext, ...page }: CodePageProps) {
  const t = useTranslation();
  const analytics = useAnalytics();
  const share = useOnShare();
  const showCopied = useCopyNotice();
  const partner = usePartnerCode(page);

  const shareCode = () => {
    void analytics.track('pairing_own_code_shared');
    void share(code);
  };

  return (
    // On iOS the halves avoid the keyboard themselves.
    <KeyboardAvoidingView behavior={android() ? 'padding' : undefined} inline="f:1">
      <ScrollView bounces={false} contentContainerStyle={{ flexGrow: 1 }}>
        <HalfColumn top>
          <TopGap />
          <Label
            title2Bold
            center
            tr="partner-pairing.codes_me_title1"
            accessibilityRole="header"
          />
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
          <Filler height={OR_HEIGHT} />
        </HalfColumn>
        <HalfColumn>
          <Or />
          <Filler height={OR_HEIGHT} />
          <Label
            title2Bold
            center
            tr="partner-pairing.codes_partner_title1"
            accessibilityRole="header"
          />
          <Filler height={20} />
          <PartnerCodeField code={partner.code} setCode={partner.setCode} onSubmit={partner.pair} />
          <Filler height={20} />
          <PairButton
            tr="partner-pairing.codes_partner_cta"
            loading={partner.isPairing}
            onPress={partner.pair}
          />
          <Footer />
        </HalfColumn>
        {onNext ? (
          <NextHeaderButton
            canComplete={partner.isComplete}
            onPress={canComplete => (canComplete ? partner.pair() : onNext())}
          />
        ) : null}
      </ScrollView>
    </KeyboardAvoidingView>
  );
}
PartnerPairing.displayName = PairingScreenType.Pairing;

interface HalfColumnProps {
  /** Whether this is the upper half. */
  top?: boolean;
  disabled?: boolean;
  bg?: Palette;
  mb?: number;
  children: ReactNode;
}

export function HalfColumn({ top, disabled, bg, mb = 0, children }: HalfColumnProps) {
  const half = parseInline('fg:1 ph:20', {
    marginBottom: mb,
    backgroundColor: Colors[bg ?? (top ? 'primaryColorLight' : 'light')],
  });
  // On iOS each half moves its content. On Android the whole page avoids the keyboard.
  const place = ios()
    ? { inline: 'fg:1', contentContainerStyle: half }
    : { style: half, behavior: undefined };
  return (
    <KeyboardAvoidingView {...place} pointerEvents={disabled ? 'none' : 'auto'}>
      <Column inline="fg:1 jc:center" style={{ opacity: disabled ? 0.3 : 1 }}>
        {children}
      </Column>
    </KeyboardAvoidingView>
  );
}

interface NextHeaderButtonProps {
  onPress: (canComplete?: boolean) => void;
  /** Whether the user has entered something. Otherwise the button skips the step. */
  canComplete?: boolean;
}

export function NextHeaderButton({ onPress, canComplete }: NextHeaderButtonProps) {
  const { top } = useSafeDimensions();
  return (
    <Pressable
      hitSlop={10}
      onPress={() => onPress(canComplete)}
      inline="pos:absolute r:20 z:2"
      style={{ top: top + 20 }}
    >
      <Label
        body
        semibold
        color={Colors.primaryColor}
        tr={canComplete ? 'partner-pairing.codes_next_cta' : 'interests.skip_cta'}
      />
    </Pressable>
  );
}
