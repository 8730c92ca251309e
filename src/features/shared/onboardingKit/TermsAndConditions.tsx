import { Label, LinkLabel } from '@/components';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';
import { useScreenNavigation } from '@/navigation/routes';

const LegalLink = (props: { children: string; onPress: () => void }) => (
  <LinkLabel caption1 color={Colors.textColorLight} {...props} />
);

/** The consent line; its two links open over the current screen. */
export function TermsAndConditions() {
  const t = useTranslation();
  const { goToTerms, goToPrivacy } = useScreenNavigation();
  const terms = t('onboarding.welcome_disclaimer_terms');
  const privacy = t('onboarding.welcome_disclaimer_privacy');
  const [before, between, after] = splitAt(t('onboarding.welcome_disclaimer'), [terms, privacy]);

  return (
    <Label caption1 colorLight center inline="mh:40">
      {[
        before,
        <LegalLink key="terms" onPress={goToTerms}>
          {terms}
        </LegalLink>,
        between,
        <LegalLink key="privacy" onPress={goToPrivacy}>
          {privacy}
        </LegalLink>,
        after,
      ]}
    </Label>
  );
}

/**
 * Splits a sentence at the given parts, which must be in the right order, and returns the texts between them.
 */
export function splitAt(sentence: string, parts: string[]): string[] {
  let rest = sentence;
  const texts = parts.map(part => {
    const position = rest.indexOf(part);
    // If a part is missing, the sentence isn't split there.
    if (position === -1) return '';
    const text = rest.slice(0, position);
    rest = rest.slice(position + part.length);
    return text;
  });
  return [...texts, rest];
}
