import { Button, Card, CopyButton, Label, Pressable, Row } from '@/components';
import { useAnalytics } from '@/core/analytics';
import { useClipboard } from '@/core/hooks';
import { Colors } from '@/core/theme';

import { useOnShare } from '../linking/useOnShare';
import { useCopyNotice } from './useCopyNotice';

/** The user's own code, to copy or to send. */
export function InviteCard({ code = '' }: { code?: string }) {
  const analytics = useAnalytics();
  const { setClipboard } = useClipboard();
  const share = useOnShare();
  const showCopied = useCopyNotice();

  const copy = async () => {
    if (await setClipboard(code)) showCopied();
  };
  const shareCode = () => {
    if (!code) return;
    void analytics.track('pairing_own_code_shared', { pairing_code: code });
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
