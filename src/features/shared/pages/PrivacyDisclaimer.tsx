import { memo } from 'react';

import { ImageIcon, Label, Pressable, Row } from '@/components';
import { useScreenFocused } from '@/components/system/useScreenFocused';
import { useOnChange } from '@/core/hooks';
import { useSettings, type AppSettings } from '@/core/settings';
import { useTranslation, type TextKey } from '@/core/texts';
import { Colors } from '@/core/theme';
import { useScreenNavigation } from '@/navigation/routes';

/** If the sentence doesn't contain the link's text, it is added at the end. */
function splitAtLink(sentence: string, link: string) {
  const start = sentence.indexOf(link);
  return start < 0
    ? { before: `${sentence} `, link, after: '' }
    : { before: sentence.slice(0, start), link, after: sentence.slice(start + link.length) };
}

interface PrivacyDisclaimerProps {
  shouldShow: boolean;
  /** The setting that remembers that the user has seen the note. It isn't shown again then. */
  setting?: keyof AppSettings;
  tr?: TextKey;
  /** The part of the sentence that leads to the privacy policy. */
  trLink?: TextKey;
}

export const PrivacyDisclaimer = memo(function PrivacyDisclaimer({
  shouldShow,
  setting,
  tr = 'misc.privacy_disclaimer',
  trLink = 'misc.privacy_disclaimer_link',
}: PrivacyDisclaimerProps) {
  const t = useTranslation();
  const { goToPrivacy } = useScreenNavigation();
  const { settings, saveSettings } = useSettings();
  const isFocused = useScreenFocused();
  useOnChange(shouldShow, isWanted => {
    if (!isWanted && isFocused && setting) saveSettings({ [setting]: true });
  });

  if (!shouldShow || (setting && settings[setting] === true)) return null;

  const { before, link, after } = splitAtLink(t(tr), t(trLink));
  return (
    <Row inline="jc:center mh:20 mt:10">
      <ImageIcon icon="privacyIcon" size={16} color="disabled" />
      <Pressable accessibilityRole="link" onPress={() => goToPrivacy()} inline="m:4 fs:1">
        <Label caption2>
          <Label caption2 colorLight>
            {before}
          </Label>
          <Label caption2 underline color={Colors.primaryColor}>
            {link}
          </Label>
          {after}
        </Label>
      </Pressable>
    </Row>
  );
});
